import {act, renderHook} from '@testing-library/react-native';

import {appStateControls} from '#/platform/appState/appState';
import {clock, clockControls} from '#/platform/clock/clock';

import {useCountdownTimerMilliseconds} from './useCountdownTimerMilliseconds';
import {usePausableTimeout} from './usePausableTimeout';
import {useSyncedCountdown} from './useSyncedCountdown';
import {useThrottle} from './useThrottle';

const advance = (milliseconds: number) => act(() => clockControls.advance(milliseconds));

beforeEach(() => {
  clockControls.reset();
  clockControls.set('2030-01-01T00:00:00.200Z');
});
afterEach(() => appStateControls.reset());

test('a held timeout waits for the rest of its time', async () => {
  const {result} = renderHook(() => usePausableTimeout());
  const timeout = result.current;
  const run = jest.fn();
  expect(timeout.pause()).toBeNull();
  timeout.resume();
  timeout.start(5000, run);
  await advance(2000);
  // Real time passes too while the test runs.
  const left = timeout.pause()!;
  expect(left).toBeLessThanOrEqual(3000);
  expect(left).toBeGreaterThan(2000);
  await advance(10_000);
  timeout.resume();
  await advance(left - 1000);
  expect(run).not.toHaveBeenCalled();
  await advance(1000);
  expect(run).toHaveBeenCalledTimes(1);
  expect(timeout.isPending()).toBe(false);
});

test('countdowns to one end tick together on the whole second', async () => {
  const timestamp = clock.now() + 3_723_500;
  const onCountdownEnd = jest.fn();
  const first = renderHook(() => useSyncedCountdown({timestamp}));
  expect(first.result.current.formattedTime).toBe('01:02:03');
  await advance(400);
  const second = renderHook(() => useSyncedCountdown({timestamp, onCountdownEnd}));
  await advance(450);
  const both = () => [first, second].map(({result}) => result.current.formattedTime);
  expect(both()).toEqual(['01:02:02', '01:02:02']);
  await advance(3_723_000);
  expect(both()).toEqual(['00:00:00', '00:00:00']);
  expect(onCountdownEnd).toHaveBeenCalledTimes(1);
});

test('the fine countdown rests in the background and catches up', async () => {
  appStateControls.set('active');
  const timestamp = clock.now() + 83_456;
  const {result} = renderHook(() => useCountdownTimerMilliseconds({timestamp}));
  expect(result.current.formattedTime).toMatch(/^01:23/);
  act(() => appStateControls.set('background'));
  await advance(30_000);
  expect(result.current.formattedTime).toMatch(/^01:23/);
  act(() => appStateControls.set('active'));
  expect(result.current.formattedTime).toMatch(/^00:53/);
  await advance(54_000);
  expect(result.current).toMatchObject({isCountdownEnded: true, formattedTime: '00:00.00'});
});

test('a burst of calls runs its first at once and its last at the end, unless the caller is gone', async () => {
  const run = jest.fn();
  const {result, unmount} = renderHook(() => useThrottle(run, 1000));
  for (const call of [1, 2, 3]) result.current(call);
  expect(run.mock.calls).toEqual([[1]]);
  await advance(1000);
  expect(run.mock.calls).toEqual([[1], [3]]);
  result.current(4);
  unmount();
  await advance(2000);
  expect(run.mock.calls).toEqual([[1], [3]]);
});
