import {formatSeconds} from './formatSeconds';

test.each([
  [65, 0, '1:05'],
  [59.9, 0, '0:59'],
  [65, 4000, '0:01:05'],
  [3725, 0, '1:02:05'],
  [NaN, 0, '0:00'],
  [-1, 0, '0:00'],
  [Infinity, 0, '0:00'],
])('%s seconds of a film of %s', (seconds, reference, expected) => {
  expect(formatSeconds(seconds, reference)).toBe(expected);
});
