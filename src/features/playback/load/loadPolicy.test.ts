import {createLoadAttempt, getLoadWaitMs} from './LoadAttempt';
import {classifyPlayerError, decideErrorOutcome} from './loadPolicy';

test.each([
  [-499900, 'unknown'],
  [-499899, 'cdn'],
  [-499893, 'cdn'],
  [-499892, 'unknown'],
  [-499960, 'cdn'],
  [-499982, 'network'],
  [-499977, 'decoder'],
  [-9960, 'offline'],
  [0, 'unknown'],
  [undefined, 'unknown'],
])('code %s means %s', (code, type) => expect(classifyPlayerError(code)).toBe(type));

test.each([
  ['wait_network', 'cdn', false, true, false],
  ['fallback', 'cdn', true, true, false],
  ['retry', 'cdn', true, false, false],
  ['retry', 'decoder', true, true, false],
  ['fallback', 'decoder', true, true, true],
  ['error_shown', 'decoder', true, false, true],
] as const)('%s answers %s', (outcome, errorType, isOnline, canSwitchSource, isRetryUsed) =>
  expect(decideErrorOutcome({errorType, isOnline, canSwitchSource, isRetryUsed})).toBe(outcome),
);

test('a suspended wait keeps what was waited before', () => {
  const attempt = {...createLoadAttempt(true), waitedBeforeMs: 700, startedAt: 1_000};
  expect(getLoadWaitMs(attempt, 1_500)).toBe(1_200);
  expect(getLoadWaitMs({...attempt, pausedAt: 1_100}, 9_000)).toBe(800);
});
