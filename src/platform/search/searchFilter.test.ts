import {parseFilter} from './searchFilter';

const records = [
  {objectID: 'a', id: 'a', status: 'prod', likes: 20_000, tags: ['Mafia', 'Second Chance'], removed: false},
  {objectID: 'b', id: 'b', status: 'stage', likes: 15_000, tags: ['He said "yes"'], removed: false},
  {objectID: 'c', id: 'c', status: 'prod', likes: 900, tags: [], removed: true, seriesType: 'AI Series'},
  {objectID: 'd', id: 'd-1', status: 'prod', removed: false},
];

test.each([
  ['status:prod', 'acd'],
  ['(status:prod OR status:stage) AND removed:false', 'abd'],
  ['status:prod AND NOT id:a AND NOT id:d-1', 'c'],
  ['status:prod AND (removed:false OR seriesType:"AI Series")', 'acd'],
  ['(tags:"Second Chance" OR tags:"Mafia") AND likes>15000', 'a'],
  ['tags:"He said \\"yes\\""', 'b'],
  ['likes >= 15000 OR status:prod AND removed:true', 'abc'],
  ['likes != 900 AND likes<=15000', 'b'],
  ['NOT (status:stage OR removed:true)', 'ad'],
])('%s', (filter, found) => {
  const passing = records.filter(parseFilter(filter));
  expect(passing.map(({objectID}) => objectID).join('')).toBe(found);
});

test.each([
  ['status:prod AND', /at the end/],
  ['status~prod', /at the end/],
  ['status:prod status:stage', /at status/],
  ['(status:prod', /at the end/],
  ['likes>many', /at many/],
  ['AND status:prod', /at AND/],
  ['tags:"Mafia', /at "Mafia/],
  ['', /at the end/],
])('a broken filter is refused: %s', (filter, message) => {
  expect(() => parseFilter(filter)).toThrow(message);
});
