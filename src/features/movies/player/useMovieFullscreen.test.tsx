import {act, renderHook} from '@testing-library/react-native';

import {clockControls} from '#/platform/clock/clock';
import {orientation} from '#/platform/orientation/orientation';
import {deviceWindow} from '#/platform/window/deviceWindow';
import {createAppStore} from '#/shell/store/createAppStore';
import {selectorIsMoviePlayerFullscreen} from '#/state/app/appSelectors';
import {usePresentedSheets} from '#/ui/sheets/SheetHost';
import {onScreen} from '#tests/onScreen';
import {turnTo} from '#tests/turnTo';

import {useMovieFullscreen} from './useMovieFullscreen';

jest.spyOn(deviceWindow, 'screen').mockReturnValue({width: 375, height: 812});
const lock = jest.spyOn(orientation, 'lock');

const pass = (milliseconds: number) => act(() => clockControls.advance(milliseconds));

async function openMovie({turns}: {turns: boolean}) {
  lock.mockReset().mockResolvedValue(turns);
  const {store} = createAppStore();
  const {result} = renderHook(() => ({...useMovieFullscreen(), ...usePresentedSheets()}), onScreen(store));
  await turnTo(375, 812);
  return {result, holdsLayout: () => selectorIsMoviePlayerFullscreen(store.getState())};
}

test('a phone turns for the picture, and back once the sheets are closed', async () => {
  const {result, holdsLayout} = await openMovie({turns: true});
  await act(async () => result.current.enterFullscreen());
  expect([lock.mock.lastCall, result.current.isTurning, holdsLayout()]).toEqual([['landscape'], true, true]);
  await turnTo(812, 375);
  await pass(10);
  expect(result.current).toMatchObject({isFullscreen: true, isTurning: false});

  await act(async () => result.current.change(1));
  await act(async () => result.current.exitFullscreen());
  await pass(100);
  expect(result.current.isFullscreen).toBe(true);
  await act(async () => result.current.change(-1));
  await pass(10);
  expect([lock.mock.lastCall, result.current.isFullscreen, holdsLayout()]).toEqual([
    ['portrait'],
    false,
    true,
  ]);
  await turnTo(375, 812);
  await pass(10);
  expect([result.current.isTurning, holdsLayout()]).toEqual([false, false]);
});

test('where the phone doesn’t turn, the picture comes back as it was', async () => {
  const {result, holdsLayout} = await openMovie({turns: false});
  await act(async () => result.current.enterFullscreen());
  await pass(10);
  expect([result.current.isFullscreen, result.current.isTurning, holdsLayout()]).toEqual([
    false,
    false,
    false,
  ]);
});
