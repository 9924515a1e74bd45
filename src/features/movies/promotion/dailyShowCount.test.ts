import {ONE_DAY_IN_MS} from '#/core/constants/time';
import {LocalStorage} from '#/core/storage/LocalStorage';
import {LocalStorageKeys} from '#/core/storage/LocalStorageKeys';
import {clockControls} from '#/platform/clock/clock';

import {getDailyShowCount, incrementDailyShowCount} from './dailyShowCount';

test('counts a day at a time, also after a record that nobody can read', async () => {
  clockControls.set(Date.parse('2027-01-01T12:00:00Z'));
  LocalStorage.saveToStorage(LocalStorageKeys.MOVIE_PROMOTION_SHOW_COUNT, '{broken');
  incrementDailyShowCount('bannerShown');
  incrementDailyShowCount('bannerShown');
  incrementDailyShowCount('modalShown');
  expect([getDailyShowCount('bannerShown'), getDailyShowCount('modalShown')]).toEqual([2, 1]);
  await clockControls.advance(ONE_DAY_IN_MS);
  expect(getDailyShowCount('bannerShown')).toBe(0);
});
