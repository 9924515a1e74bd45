import {type TagRecord} from '#/core/records/TagRecord';

import {findTagByLinkCandidate} from './findTagByLinkCandidate';

const tags = ['mafia', 'enemiesToLovers', 'Second-Chance', ''].map(tagSlug => ({tagSlug}) as TagRecord);

test.each([
  ['enemies_to_lovers_spring', 'enemiesToLovers'],
  ['MAFIA', 'mafia'],
  ['second_chance', 'Second-Chance'],
  ['hot_mafia', undefined],
  ['', undefined],
])('the genre %s', (candidate, slug) => {
  expect(findTagByLinkCandidate(tags, candidate)?.tagSlug).toBe(slug);
});
