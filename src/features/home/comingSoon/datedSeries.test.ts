import {type SeriesRecord} from '#/core/records/SeriesRecord';

import {orderComingSoon, orderGoldExclusives, splitComingSoon} from './datedSeries';

const series = (videoId: string, releaseDate: string, likes: number, more: Partial<SeriesRecord> = {}) =>
  ({videoId, releaseDate, likes, status: 'prod', ...more}) as SeriesRecord;
const ids = (list: readonly SeriesRecord[]) => list.map(({videoId}) => videoId).join('');

test('gold exclusives: pre-premieres lead, whatever their likes', () => {
  const early = {isPrePremiere: true};
  const list = [
    series('d', '2026-01-01', 900),
    series('c', '2026-05-01', 1, early),
    series('a', '2026-05-02', 1, early),
    series('e', '2026-02-01', 10),
    series('b', '2026-05-01', 2, early),
  ];
  expect(ids(orderGoldExclusives(list))).toBe('abcde');
});

test('coming soon: by date, what is published first; what came out before today is apart', () => {
  const list = [
    series('e', 'stayTuned', 999),
    series('c', '2026-05-02', 9, {status: 'stage'}),
    series('b', '2026-05-02', 1),
    series('d', '2026-06-01', 0),
    series('a', '2026-05-01', 0),
  ];
  const {released, comingSoon} = splitComingSoon(orderComingSoon(list), '2026-05-02');
  expect([ids(released), ids(comingSoon)]).toEqual(['a', 'bcde']);
});
