import {mapTagsToGenres} from './mapTagsToGenres';

test.each([
  [[], 'ROMANCE', 'LOVE'],
  [['romantasy'], 'FANTASY,ROMANCE', 'PARANORMAL,LOVE'],
  [['fantasy', 'thriller', 'romcom'], 'FANTASY,SUSPENSE', 'LOVE'],
  [['mafia', 'billionaire', 'revenge'], 'ROMANCE', 'MAFIA,BILLIONAIRE,REVENGE'],
])('%j', (slugs, genre, subGenre) => {
  expect(mapTagsToGenres(slugs)).toEqual({genre, subGenre});
});
