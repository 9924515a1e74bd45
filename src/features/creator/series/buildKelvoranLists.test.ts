import {type SeriesRecord} from '#/core/records/SeriesRecord';
import {getKelvoranReleaseDateParts} from '#/state/creator/releaseDates';

import {buildKelvoranLists} from './buildKelvoranLists';

const TODAY = '2027-03-05';

/** Written as "id day", or "id day stage" while it isn't published. */
function read(text: string) {
  const [videoId, releaseDate, status = 'prod'] = text.split(' ');
  return {videoId, releaseDate, status} as SeriesRecord;
}
const ids = (list: readonly SeriesRecord[]) => list.map(({videoId}) => videoId).join(' ');

test.each([
  ['the newest first, undated ones last', ['a', 'b 2027-01-01', 'c 2027-02-01'], 'c b a', '', 'c b a'],
  ['out today, and from tomorrow on', ['a 2027-03-05', 'b 2027-03-06'], 'a', 'b', ''],
  ['the day as it is written', ['a 2027-03-05T23:30:00-05:00', 'b 2027-03-06T00:10:00+14:00'], 'a', 'b', ''],
  [
    'never before it is published',
    ['a 2027-04-01', 'b 2027-01-01 stage', 'c stayTuned stage'],
    '',
    'b a c',
    '',
  ],
  [
    'ties in the channel’s order',
    ['b 2027-01-01', 'a 2027-01-01', 'd stayTuned', 'c'],
    'a b c d',
    '',
    'd a b c',
  ],
  ['five at the top, led by the chosen one', ['a', 'b', 'c', 'd', 'e', 'f'], 'a b c d e f', '', 'd a b c e'],
  ['nothing from outside the channel', ['a', 'x'], 'a', '', ''],
])('%s', (_, series, released, upcoming, top) => {
  const lists = buildKelvoranLists({
    series: series.map(read),
    seriesIds: ['a', 'b', 'c', 'd', 'e', 'f'],
    topSeriesIds: ['missing', 'd'],
    todayKey: TODAY,
  });
  expect([ids(lists.released), ids(lists.upcoming), ids(lists.top)]).toEqual([released, upcoming, top]);
  expect(lists.carousel).toEqual([...lists.released, ...lists.upcoming]);
});

test('a leaf of the calendar in the viewer’s language', () => {
  const dated = {releaseDate: '2027-03-05T23:30:00-05:00'};
  expect(getKelvoranReleaseDateParts(dated, 'en')).toEqual({day: '5', month: 'MAR', weekday: 'FRI'});
  expect(getKelvoranReleaseDateParts(dated, 'fr')).toEqual({day: '5', month: 'MARS', weekday: 'VEN'});
  expect(getKelvoranReleaseDateParts({releaseDate: 'stayTuned'}, 'en')).toBeUndefined();
});
