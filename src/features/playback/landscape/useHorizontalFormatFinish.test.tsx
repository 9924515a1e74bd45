import {act, renderHook} from '@testing-library/react-native';

import {setConfigOverride} from '#/core/storage/configOverrides';
import {clockControls} from '#/platform/clock/clock';
import {deviceWindow} from '#/platform/window/deviceWindow';
import {createAppStore} from '#/shell/store/createAppStore';
import {selectorHasClosedPlayerThisSession} from '#/state/app/appSelectors';
import {getRecommendedSeriesRequest} from '#/state/library/recommendedSeriesRequests';
import {selectorIsFinishRecommendedSeriesModalVisible} from '#/state/library/recommendedSeriesSelectors';
import {onScreen} from '#tests/onScreen';
import {turnTo} from '#tests/turnTo';

import {useIsHorizontalFinishContentHidden} from './useHorizontalFinish';
import {useHorizontalFormatFinish} from './useHorizontalFormatFinish';

jest.spyOn(deviceWindow, 'screen').mockReturnValue({width: 375, height: 812});
// Time moves by `advance` alone, however long the machine takes.
const startedAt = performance.now();
jest.spyOn(performance, 'now').mockReturnValue(startedAt);

async function openPlayer() {
  const {store} = createAppStore();
  const {result} = renderHook(
    () => ({...useHorizontalFormatFinish(), isHidden: useIsHorizontalFinishContentHidden()}),
    onScreen(store),
  );
  await turnTo(812, 375);
  return {
    store,
    getPlayer: () => result.current,
    hasLeft: () => selectorHasClosedPlayerThisSession(store.getState()),
  };
}

test('a player is left once the phone stands upright, or doesn’t turn', async () => {
  const {getPlayer, hasLeft} = await openPlayer();
  await act(async () => getPlayer().leaveWhenPortrait());
  expect([getPlayer().isHidden, hasLeft()]).toEqual([true, false]);
  await turnTo(375, 812);
  expect([getPlayer().isHidden, hasLeft()]).toEqual([false, true]);

  const held = await openPlayer();
  await act(async () => held.getPlayer().startHorizontalFinish());
  await act(() => clockControls.advance(500));
  expect(held.hasLeft()).toBe(false);
  await act(() => clockControls.advance(2_000));
  expect(held.hasLeft()).toBe(true);
});

test('other series keep the viewer after the last episode', async () => {
  setConfigOverride('recommended_series_config', '{"displayOnSeriesCompletion":true}');
  const {store, getPlayer, hasLeft} = await openPlayer();
  store.dispatch(getRecommendedSeriesRequest.fulfilled([{videoId: 'other'}] as never, {} as never));
  await act(async () => getPlayer().startHorizontalFinish());
  await act(async () => getPlayer().startHorizontalFinish());
  await act(() => clockControls.advance(3_000));
  expect([selectorIsFinishRecommendedSeriesModalVisible(store.getState()), hasLeft()]).toEqual([true, false]);
});
