import {type RecommendedSeries} from '#/core/records/RecommendedSeries';

import {rankRecommendations} from './rankRecommendations';

const series = Object.entries({none: [], one: ['a'], both: ['a', 'b'], other: ['b']}).map(
  ([videoId, tags]) => ({videoId, tags}) as unknown as RecommendedSeries,
);
const rank = (wishes: string[] | null) => rankRecommendations(series, wishes).map(({videoId}) => videoId);

test('wishes order the series; without any they stay as the service sent them', () => {
  expect(rank(['a', 'b'])).toEqual(['both', 'one', 'other', 'none']);
  expect(rank(null)).toEqual(['none', 'one', 'both', 'other']);
  expect(rank(['c']).sort()).toEqual(['both', 'none', 'one', 'other']);
});
