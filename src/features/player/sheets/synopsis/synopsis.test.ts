import {shortenDescription} from './shortenDescription';
import {buildSimilarSeriesFilter} from './similarSeriesFilter';

test('only a text beyond the limit is shortened, with room for the longer of both words', () => {
  expect(shortenDescription('a'.repeat(170), 'more', 'less')).toBeNull();
  expect(shortenDescription('a'.repeat(171), 'more', 'less')).toBe(`${'a'.repeat(136)}... `);
  expect(shortenDescription('a'.repeat(171), 'mehr', 'weniger')).toBe(`${'a'.repeat(133)}... `);
});

test.each([
  [
    {seriesId: 'a', tags: ['Mafia', 'He said "yes"', 'Third'], includesStage: false},
    'status:prod AND isRemoveContentApp:false AND NOT id:a' +
      ' AND (tags:"Mafia" OR tags:"He said \\"yes\\"") AND likes>15000',
  ],
  [
    {seriesId: '', tags: [], includesStage: true},
    '(status:prod OR status:stage) AND isRemoveContentApp:false AND likes>15000',
  ],
])('the search for series like %j', (asked, filter) => expect(buildSimilarSeriesFilter(asked)).toBe(filter));
