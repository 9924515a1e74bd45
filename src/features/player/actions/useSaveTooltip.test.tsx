import {act, render} from '@testing-library/react-native';

import {appLaunchParamsUtils} from '#/core/launchParameters/appLaunchParamsUtils';
import {runEscapeHandlers} from '#/platform/back/escapeStack';
import {WayBack} from '#/platform/back/WayBack';
import {clockControls} from '#/platform/clock/clock';
import {createAppStore} from '#/shell/store/createAppStore';
import {
  selectorIsSaveTooltipVisible,
  selectorSaveTooltipDismissedSeriesIds,
} from '#/state/library/savedSelectors';
import {setIsByteMoreModalOpen} from '#/state/playback/playerSlice';
import {onScreen} from '#tests/onScreen';

import {SaveActionWithTooltip} from './SaveActionWithTooltip';
import {useSaveTooltip} from './useSaveTooltip';

const leave = jest.fn();

function Cell({seriesId}: {seriesId: string}) {
  useSaveTooltip({seriesId, isInViewport: true, controlsVisible: true, isLastEpisode: false});
  const series = {id: seriesId, videoId: seriesId, name: '', coverUrl: '', status: 'prod'} as const;
  return <SaveActionWithTooltip series={series} isInViewport />;
}

/** What an earlier test has kept may still arrive: each has a series of its own. */
async function openInvited(seriesId: string) {
  jest.replaceProperty(appLaunchParamsUtils, 'forceSaveTooltipEligible', true);
  const {store} = createAppStore();
  const draw = (id: string) => (
    <>
      <WayBack onBack={leave} />
      <Cell key={id} seriesId={id} />
    </>
  );
  const {rerender} = render(draw(seriesId), onScreen(store));
  await act(() => clockControls.advance(1_500));
  expect(selectorIsSaveTooltipVisible(store.getState())).toBe(true);
  return {
    async openMenu(isOpen: boolean) {
      act(() => void store.dispatch(setIsByteMoreModalOpen(isOpen)));
      await act(() => clockControls.advance(1_500));
      return selectorIsSaveTooltipVisible(store.getState());
    },
    openNext: () => rerender(draw('next')),
    expectDismissed() {
      expect(selectorSaveTooltipDismissedSeriesIds(store.getState())).toContain(seriesId);
      expect(selectorIsSaveTooltipVisible(store.getState())).toBe(false);
    },
  };
}

test('an invitation counts as seen when another series takes its place', async () => {
  const {openNext, expectDismissed} = await openInvited('replaced');
  openNext();
  expectDismissed();
});

test('an invitation waits for the open menu; the way back ends it, and only then leads out of the player', async () => {
  const {openMenu, expectDismissed} = await openInvited('left');
  expect(await openMenu(true)).toBe(false);
  expect(await openMenu(false)).toBe(true);
  act(() => void runEscapeHandlers());
  expectDismissed();
  expect(leave).not.toHaveBeenCalled();
  act(() => void runEscapeHandlers());
  expect(leave).toHaveBeenCalledTimes(1);
});
