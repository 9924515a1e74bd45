import {clock, clockControls} from '#/platform/clock/clock';

import {ONE_HOUR_IN_MS, ONE_MINUTE_IN_MS, ONE_SECOND_IN_MS, SEVEN_DAYS_IN_HOURS} from '../constants/time';
import {isOlderThan} from './isOlderThan';
import {anchorServerClock, dropServerClock, getServerClockNow} from './serverClock';

afterEach(() => {
  dropServerClock();
  clockControls.reset();
});

const ahead = 90 * ONE_SECOND_IN_MS;

test("an anchored clock follows real time, not the device's date", async () => {
  const serverTime = clock.now() + ahead;
  anchorServerClock(serverTime);
  clockControls.set(clock.now() + ONE_HOUR_IN_MS);
  await clockControls.advance(ONE_MINUTE_IN_MS);
  const passed = getServerClockNow(null, null) - serverTime;
  expect(passed).toBeGreaterThanOrEqual(ONE_MINUTE_IN_MS);
  expect(passed).toBeLessThan(ONE_MINUTE_IN_MS + ONE_SECOND_IN_MS);
});

test('before this run has asked the server, the last known difference corrects the device time', () => {
  const fetchedAt = clock.now() - 5 * ONE_HOUR_IN_MS;
  expect(getServerClockNow(fetchedAt + ahead, fetchedAt) - clock.now()).toBeCloseTo(ahead, -2);
  expect(getServerClockNow(null, null) - clock.now()).toBeCloseTo(0, -2);
});

test('an account is older than seven days from its 168th hour on', () => {
  const now = Date.parse('2026-03-29T12:00:00Z');
  const createdAgo = (milliseconds: number) => new Date(now - milliseconds).toISOString();
  const sevenDays = 168 * ONE_HOUR_IN_MS;
  expect(isOlderThan(createdAgo(sevenDays - ONE_MINUTE_IN_MS), now, SEVEN_DAYS_IN_HOURS)).toBe(false);
  expect(isOlderThan(createdAgo(sevenDays), now, SEVEN_DAYS_IN_HOURS)).toBe(true);
  expect(isOlderThan(undefined, now, SEVEN_DAYS_IN_HOURS)).toBe(false);
  expect(isOlderThan('', now, SEVEN_DAYS_IN_HOURS)).toBe(false);
});
