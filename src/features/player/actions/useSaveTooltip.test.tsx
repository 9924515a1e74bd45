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
import {onScreen} from '#tests/onScreen';

import {SaveActionWithTooltip} from './SaveActionWithTooltip';
import {useSaveTooltip} from './useSaveTooltip';

const leave = jest.fn();

function Cell({seriesId}: {seriesId: string}) {
  useSaveTooltip({seriesId, isInViewport: true, controlsVisible: true, isLastEpisode: false});
  const series = {id: seriesId, videoId: seriesId, name: '', coverUrl: '', status: 'prod'} as const;
  return <SaveActionWithTooltip series={series} isInViewport />;
}

async function openInvited() {
  jest.replaceProperty(appLaunchParamsUtils, 'forceSaveTooltipEligible', true);
  const {store} = createAppStore();
  const draw = (seriesId: string) => (
    <>
      <WayBack onBack={leave} />
      <Cell key={seriesId} seriesId={seriesId} />
    </>
  );
  const {rerender} = render(draw('first'), onScreen(store));
  await act(() => clockControls.advance(1_500));
  expect(selectorIsSaveTooltipVisible(store.getState())).toBe(true);
  return {
    openNext: () => rerender(draw('second')),
    expectDismissed() {
      expect(selectorSaveTooltipDismissedSeriesIds(store.getState())).toEqual(['first']);
      expect(selectorIsSaveTooltipVisible(store.getState())).toBe(false);
    },
  };
}

test('an invitation counts as seen when another series takes its place', async () => {
  const {openNext, expectDismissed} = await openInvited();
  openNext();
  expectDismissed();
});

test('the way back ends the invitation, and only then leads out of the player', async () => {
  const {expectDismissed} = await openInvited();
  act(() => void runEscapeHandlers());
  expectDismissed();
  expect(leave).not.toHaveBeenCalled();
  act(() => void runEscapeHandlers());
  expect(leave).toHaveBeenCalledTimes(1);
});
