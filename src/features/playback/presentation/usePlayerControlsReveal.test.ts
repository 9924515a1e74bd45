import {act, renderHook} from '@testing-library/react-native';

import {usePlayerControlsReveal} from './usePlayerControlsReveal';

test('a band of controls leaves the tree once it has faded out, and not when it comes back', () => {
  jest.useFakeTimers();
  const {result, rerender} = renderHook(({visible}: {visible: boolean}) => usePlayerControlsReveal(visible), {
    initialProps: {visible: true},
  });
  const pass = (milliseconds: number) => act(() => jest.advanceTimersByTime(milliseconds));
  act(() => result.current.onLayout());
  pass(300);

  rerender({visible: false});
  expect(result.current).toMatchObject({shouldRender: true, pointerEvents: 'none'});
  pass(100);
  rerender({visible: true});
  pass(400);
  expect(result.current).toMatchObject({shouldRender: true, pointerEvents: 'box-none'});

  rerender({visible: false});
  pass(400);
  expect(result.current.shouldRender).toBe(false);
  jest.useRealTimers();
});
