import {shortenDescription} from './shortenDescription';
import {buildSimilarSeriesFilter} from './similarSeriesFilter';

test('only a text beyond the limit is shortened, with room for the longer of both words', () => {
  expect(shortenDescription('a'.repeat(170), 'more', 'less')).toBeNull();
  expect(shortenDescription('a'.repeat(171), 'more', 'less')).toBe(`${'a'.repeat(136)}... `);
  expect(shortenDescription('a'.repeat(171), 'mehr', 'weniger')).toBe(`${'a'.repeat(133)}... `);
});

test.each([
  [
    {tags: ['Mafia', 'He said "yes"', 'Third'], excludedIds: ['a', 'b'], includesStage: false},
    'status:prod AND NOT id:a AND NOT id:b AND (tags:"Mafia" OR tags:"He said \\"yes\\"")' +
      ' AND isRemoveContentApp:false AND likes>15000',
  ],
  [
    {tags: [], excludedIds: [], includesStage: true},
    '(status:prod OR status:stage) AND isRemoveContentApp:false AND likes>15000',
  ],
])('the search for series like %j', (asked, filter) => expect(buildSimilarSeriesFilter(asked)).toBe(filter));
