import {NavigationContainer} from '@react-navigation/native';
import {createNativeStackNavigator} from '@react-navigation/native-stack';
import {act, render} from '@testing-library/react-native';
import {Provider} from 'react-redux';

import {setConfigOverride} from '#/core/storage/configOverrides';
import {clockControls} from '#/platform/clock/clock';
import {deviceEvents} from '#/platform/deviceEvents/deviceEvents';
import {deviceWindow} from '#/platform/window/deviceWindow';
import {createAppStore} from '#/shell/store/createAppStore';
import {selectorHasClosedPlayerThisSession} from '#/state/app/appSelectors';
import {getRecommendedSeriesRequest} from '#/state/library/recommendedSeriesRequests';
import {selectorIsFinishRecommendedSeriesModalVisible} from '#/state/library/recommendedSeriesSelectors';
import {DimensionsProvider} from '#/ui/dimensions/DimensionsProvider';

import {useIsHorizontalFinishContentHidden} from './useHorizontalFinish';
import {useHorizontalFormatFinish} from './useHorizontalFormatFinish';

const Stack = createNativeStackNavigator();
jest.spyOn(deviceWindow, 'screen').mockReturnValue({width: 375, height: 812});
// Time moves by `advance` alone, however long the machine takes.
const startedAt = performance.now();
jest.spyOn(performance, 'now').mockReturnValue(startedAt);
const turnTo = (width: number, height: number) =>
  act(async () => deviceEvents.emit('qv:rotationWindowSize', {width, height}));

async function openPlayer() {
  const {store} = createAppStore();
  let player!: ReturnType<typeof useHorizontalFormatFinish> & {isHidden: boolean};
  function Player() {
    player = {...useHorizontalFormatFinish(), isHidden: useIsHorizontalFinishContentHidden()};
    return null;
  }
  render(
    <Provider store={store}>
      <DimensionsProvider>
        <NavigationContainer>
          <Stack.Navigator>
            <Stack.Screen name="player" component={Player} />
          </Stack.Navigator>
        </NavigationContainer>
      </DimensionsProvider>
    </Provider>,
  );
  await turnTo(812, 375);
  return {
    store,
    getPlayer: () => player,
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
