import {act, renderHook} from '@testing-library/react-native';

import {clockControls} from '#/platform/clock/clock';
import {deviceWindow} from '#/platform/window/deviceWindow';
import {createAppStore} from '#/shell/store/createAppStore';
import {setIsHorizontalFinishPending, setIsHorizontalFormat} from '#/state/playback/playerSlice';
import {onScreen} from '#tests/onScreen';
import {turnTo} from '#tests/turnTo';

import {useFormatCurtain} from './useFormatCurtain';

async function openPlayer(width: number, height: number) {
  jest.spyOn(deviceWindow, 'screen').mockReturnValue({width, height});
  const {store} = createAppStore();
  const {result} = renderHook(useFormatCurtain, onScreen(store));
  await turnTo(width, height);
  return {
    setHorizontal: (isHorizontal: boolean) =>
      act(async () => void store.dispatch(setIsHorizontalFormat(isHorizontal))),
    finish: () => act(async () => void store.dispatch(setIsHorizontalFinishPending(true))),
    async after(milliseconds: number) {
      // Each step lets the curtain see what the one before has changed.
      for (let step = 0; step < milliseconds; step += 10) await act(() => clockControls.advance(10));
      return result.current;
    },
  };
}

test('the curtain rises soon after the phone has turned, and at last when it never does', async () => {
  const {setHorizontal, after} = await openPlayer(375, 812);
  expect(await after(0)).toBe('idle');
  await setHorizontal(true);
  expect(await after(300)).toBe('dimming');
  await turnTo(812, 375);
  expect(await after(50)).toBe('dimming');
  expect(await after(200)).toBe('revealing');
  expect(await after(250)).toBe('idle');

  await setHorizontal(false);
  expect(await after(1_000)).toBe('dimming');
  await setHorizontal(true);
  await setHorizontal(false);
  expect(await after(1_000)).toBe('dimming');
  expect(await after(550)).toBe('revealing');
});

test('on a tablet only the picture changes', async () => {
  const {setHorizontal, after} = await openPlayer(800, 1280);
  await setHorizontal(true);
  expect(await after(200)).toBe('dimming');
  expect(await after(250)).toBe('revealing');
});

test('a player that is left in landscape has no curtain', async () => {
  const {setHorizontal, finish, after} = await openPlayer(375, 812);
  await setHorizontal(true);
  await after(1_600);
  await after(300);
  await finish();
  await setHorizontal(false);
  expect(await after(0)).toBe('idle');
});
