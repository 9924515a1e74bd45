import {type UnknownAction} from '@reduxjs/toolkit';
import {act, renderHook} from '@testing-library/react-native';

import {clockControls} from '#/platform/clock/clock';
import {orientation} from '#/platform/orientation/orientation';
import {deviceWindow} from '#/platform/window/deviceWindow';
import {createAppStore} from '#/shell/store/createAppStore';
import {setIsHorizontalFinishPending, setIsHorizontalFormat} from '#/state/playback/playerSlice';
import {usePresentedSheets} from '#/ui/sheets/SheetHost';
import {onScreen} from '#tests/onScreen';
import {turnTo} from '#tests/turnTo';

import {useHorizontalFormatOrientation} from './useHorizontalFormatOrientation';

jest.spyOn(deviceWindow, 'screen').mockReturnValue({width: 375, height: 812});
const lock = jest.spyOn(orientation, 'lock').mockResolvedValue(true);

async function openPlayer() {
  lock.mockClear();
  const {store} = createAppStore();
  const {result, unmount} = renderHook(() => {
    useHorizontalFormatOrientation();
    return usePresentedSheets();
  }, onScreen(store));
  await turnTo(375, 812);
  return {
    unmount,
    changeSheets: (difference: 1 | -1) => act(async () => result.current.change(difference)),
    dispatch: (action: UnknownAction) => act(async () => store.dispatch(action)),
    /** What the phone was turned to since the last call and within the time. */
    async turnsWithin(milliseconds: number) {
      // Each step lets the player see what the one before has changed.
      for (let step = 0; step < milliseconds; step += 10) await act(() => clockControls.advance(10));
      const turns = lock.mock.calls.flat();
      lock.mockClear();
      return turns;
    },
  };
}

test('the phone turns with the picture below the curtain, and at once when the player is left', async () => {
  const {dispatch, turnsWithin, unmount} = await openPlayer();
  expect(await turnsWithin(1_000)).toEqual([]);
  await dispatch(setIsHorizontalFormat(true));
  expect(await turnsWithin(50)).toEqual([]);
  expect(await turnsWithin(150)).toEqual(['landscape']);
  await dispatch(setIsHorizontalFinishPending(true));
  expect(await turnsWithin(20)).toEqual(['portrait']);
  expect(await turnsWithin(1_000)).toEqual([]);
  unmount();
  expect(lock).toHaveBeenCalledWith('portrait');
});

test('an open sheet may close before the phone turns, but not for long', async () => {
  const {dispatch, changeSheets, turnsWithin} = await openPlayer();
  await changeSheets(1);
  await dispatch(setIsHorizontalFormat(true));
  expect(await turnsWithin(300)).toEqual([]);
  await changeSheets(-1);
  expect(await turnsWithin(20)).toEqual(['landscape']);
  await changeSheets(1);
  await dispatch(setIsHorizontalFormat(false));
  expect(await turnsWithin(400)).toEqual([]);
  expect(await turnsWithin(500)).toEqual(['portrait']);
});

test('a player that never lay leaves the device as it is', async () => {
  const {turnsWithin, unmount} = await openPlayer();
  expect(await turnsWithin(1_000)).toEqual([]);
  unmount();
  expect(lock).not.toHaveBeenCalled();
});
