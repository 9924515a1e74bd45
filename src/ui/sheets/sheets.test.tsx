import {act, renderHook} from '@testing-library/react-native';

import {registerEscapeHandler, runEscapeHandlers} from '#/platform/back/escapeStack';

import {useBottomSheetBackHandler} from './useBottomSheetBackHandler';

test('Escape closes the newest open sheet only, and passes once none is open', () => {
  const screen = jest.fn(() => true);
  const stop = registerEscapeHandler(screen);
  const sheets = ['lower', 'upper'].map(() => {
    const dismiss = jest.fn();
    const {result} = renderHook(() => useBottomSheetBackHandler({current: {dismiss}}));
    act(() => result.current.handleSheetPositionChange(0));
    return {dismiss, move: (index: number) => act(() => result.current.handleSheetPositionChange(index))};
  });
  const [lower, upper] = sheets as [(typeof sheets)[0], (typeof sheets)[0]];

  runEscapeHandlers();
  expect([lower.dismiss, upper.dismiss].map(({mock}) => mock.calls.length)).toEqual([0, 1]);
  upper.move(-1);
  lower.move(1);
  runEscapeHandlers();
  expect([lower.dismiss, upper.dismiss].map(({mock}) => mock.calls.length)).toEqual([1, 1]);
  expect(screen).not.toHaveBeenCalled();
  lower.move(-1);
  runEscapeHandlers();
  expect(screen).toHaveBeenCalledTimes(1);
  stop();
});
