import {getEpisodeRanges, getReportedRange} from './episodeRanges';

const listOf = (trailers: number, episodes: number) =>
  Array.from({length: trailers + episodes}, (_, index) => ({position: Math.max(index - trailers + 1, 0)}));

test.each([
  [0, 0, []],
  [1, 0, ['1']],
  [0, 20, ['1-20']],
  [1, 20, ['1-19', '20']],
  [0, 43, ['1-20', '21-40', '41-43']],
])('the pages of %p trailers and %p episodes', (trailers, episodes, labels) =>
  expect(getEpisodeRanges(listOf(trailers, episodes)).map(({label}) => label)).toEqual(labels),
);

test.each([
  [1, '1-20'],
  [0, '1-20'],
  [20, '1-20'],
  [22, '21-23'],
])('episode %p of 23 is reported in %p', (episode, range) =>
  expect(getReportedRange(episode, 23)).toBe(range),
);
