import {ONE_DAY_IN_MS, ONE_HOUR_IN_MS} from '#/core/constants/time';
import {type SeriesRecord} from '#/core/records/SeriesRecord';

import {selectPremiereSeries, selectPremiereSeriesByReleaseTime} from './premiere';

const now = Date.parse('2026-03-05T12:00:00Z');
const series = (videoId: string, offset: number | string, likes = 0, status = 'prod') =>
  ({
    videoId,
    status,
    likes,
    releaseDate: typeof offset === 'string' ? offset : new Date(now + offset).toISOString(),
  }) as SeriesRecord;
const HOUR = ONE_HOUR_IN_MS;

test.each([
  ['as soon as two days before', [series('a', 2 * ONE_DAY_IN_MS)], [], 'a'],
  ['not earlier', [series('a', 2 * ONE_DAY_IN_MS + 1)], [], undefined],
  ['until a day after', [], [series('a', -ONE_DAY_IN_MS)], 'a'],
  ['not later', [], [series('a', -ONE_DAY_IN_MS - 1)], undefined],
  ['what is out before what is awaited', [series('a', 2 * HOUR, 9)], [series('b', -23 * HOUR)], 'b'],
  ['the best liked of one day', [], [series('a', -HOUR, 1), series('b', -3 * HOUR, 2)], 'b'],
  ['the latest day', [], [series('a', -HOUR, 1), series('b', -13 * HOUR, 2)], 'a'],
  ['the soonest of those awaited', [series('a', 3 * HOUR, 9), series('b', 2 * HOUR)], [], 'b'],
  ['nothing without a date', [series('a', 'stayTuned')], [series('b', '')], undefined],
])('a premiere is featured: %s', (_, upcoming, released, expected) =>
  expect(selectPremiereSeries(upcoming, released, now)?.series.videoId).toBe(expected),
);

test("Home's lists are told apart by the time, and only what is published counts as out", () => {
  const lists = {
    earlyAccessComingSoon: [series('early', HOUR), series('passed', -HOUR, 5, 'stage')],
    prodReleased: [],
    rawComingSoon: [series('today', -2 * HOUR), series('hidden', -HOUR, 9, 'stage')],
  };
  expect(selectPremiereSeriesByReleaseTime(lists, now)).toMatchObject({
    series: {videoId: 'today'},
    isReleased: true,
  });
  expect(selectPremiereSeriesByReleaseTime({}, now)).toBeNull();
});
