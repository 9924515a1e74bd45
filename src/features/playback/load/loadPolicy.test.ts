import {createLoadAttempt, getLoadWaitMs} from './LoadAttempt';
import {decideErrorOutcome} from './loadPolicy';

test.each([
  ['wait_network', 'cdn', false, true, false],
  ['error_shown', 'decoder', false, true, false],
  ['fallback', 'cdn', true, true, false],
  ['retry', 'cdn', true, false, false],
  ['retry', 'decoder', true, true, false],
  ['fallback', 'decoder', true, true, true],
  ['error_shown', 'decoder', true, false, true],
] as const)('%s answers %s', (outcome, errorType, isOnline, canSwitchSource, isRetryUsed) =>
  expect(decideErrorOutcome({errorType, isOnline, needsNetwork: true, canSwitchSource, isRetryUsed})).toBe(
    outcome,
  ),
);

test('a suspended wait keeps what was waited before', () => {
  const attempt = {...createLoadAttempt(true), waitedBeforeMs: 700, startedAt: 1_000};
  expect(getLoadWaitMs(attempt, 1_500)).toBe(1_200);
  expect(getLoadWaitMs({...attempt, pausedAt: 1_100}, 9_000)).toBe(800);
});
