import {act, renderHook} from '@testing-library/react-native';

import {clockControls} from '#/platform/clock/clock';
import {localAnalytics} from '#/platform/local/analytics/localAnalytics';
import {createAppStore} from '#/shell/store/createAppStore';
import {selectorIsHorizontalFormat} from '#/state/playback/playerSelectors';
import {setIsHorizontalFormat} from '#/state/playback/playerSlice';
import {inStore} from '#tests/inStore';

import {usePlayerOrientationChangedEvent} from './usePlayerOrientationChangedEvent';
import {useRunAfterVerticalSwitch} from './useRunAfterVerticalSwitch';

function openStore() {
  const {store} = createAppStore();
  const setHorizontal = (isHorizontal: boolean) =>
    act(() => void store.dispatch(setIsHorizontalFormat(isHorizontal)));
  return {store, setHorizontal};
}

test('an action waits for the vertical format and is dropped when the player turns again', async () => {
  const {store, setHorizontal} = openStore();
  const action = jest.fn();
  const {result} = renderHook(() => useRunAfterVerticalSwitch(action), inStore(store));
  const settle = () => act(() => clockControls.advance(10));

  await setHorizontal(true);
  act(() => result.current());
  expect(selectorIsHorizontalFormat(store.getState())).toBe(false);
  await settle();
  expect(action).toHaveBeenCalledTimes(1);

  act(() => result.current());
  await setHorizontal(true);
  await act(() => clockControls.advance(2_100));
  expect(action).toHaveBeenCalledTimes(1);
});

test('a player that opens in landscape tells of its turns from the second one on', async () => {
  localAnalytics.clear();
  const {store, setHorizontal} = openStore();
  await setHorizontal(true);
  renderHook(() => usePlayerOrientationChangedEvent('player'), inStore(store));
  await setHorizontal(false);
  expect(localAnalytics.events()).toEqual([]);
  await setHorizontal(true);
  expect(localAnalytics.events().map(({parameters}) => parameters)).toEqual([
    {from_orientation: 'vertical', to_orientation: 'horizontal', place: 'player'},
  ]);
});
