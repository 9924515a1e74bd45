import {getMovieSubtitle} from './getMovieSubtitle';

const visibleTags = [
  {tagId: 'a', title: {en: 'Crime', de: 'Krimi'}},
  {tagId: 'b', title: {en: 'Road trip'}},
  {tagId: 'c', title: {de: 'Winter'}},
];

test.each([
  [['a', 'b', 'c'], 'Film · Krimi · Road trip'],
  [['hidden', 'b', 'c'], 'Film · Road trip · Winter'],
  [undefined, 'Film'],
])('a movie with the tags %j is described as %s', (tagIds, expected) =>
  expect(getMovieSubtitle({label: 'Film', tagIds, visibleTags, language: 'de'})).toBe(expected),
);
