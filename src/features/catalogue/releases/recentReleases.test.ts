import {ONE_DAY_IN_MS} from '#/core/constants/time';

import {isRecentRelease} from './recentReleases';

const now = Date.parse('2026-03-31T00:00:00Z');

test.each([
  ['2026-03-01', 0, true],
  ['2026-03-01', 1, false],
  ['2026-03-31', 0, true],
  ['2026-04-01', 0, false],
  ['2026-04-01', ONE_DAY_IN_MS, true],
  ['stayTuned', 0, false],
  [undefined, 0, false],
])('%s is a recent release %i ms later: %p', (date, later, expected) =>
  expect(isRecentRelease(date, now + later)).toBe(expected),
);
