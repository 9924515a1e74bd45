const GENRES: Partial<Record<string, string>> = {
  fantasy: 'FANTASY',
  romantasy: 'FANTASY',
  paranormal: 'FANTASY',
  thriller: 'SUSPENSE',
  mystery: 'SUSPENSE',
  romcom: 'COMEDY',
};
const SUB_GENRES: Partial<Record<string, string>> = {
  billionaire: 'BILLIONAIRE',
  mafia: 'MAFIA',
  revenge: 'REVENGE',
  rebirth: 'REBIRTH',
  betrayal: 'BETRAYAL',
  bullying: 'HATRED',
  enemiesToLovers: 'HATRED',
  toxicRelationship: 'HATRED',
  vampire: 'VAMPIRE',
  werewolves: 'WEREWOLF',
  paranormal: 'PARANORMAL',
  romantasy: 'PARANORMAL',
  fatedMates: 'PARANORMAL',
};
const REPORTED_GENRES = 2;
const FEWEST_SUB_GENRES = 3;

const collect = (slugs: readonly string[], words: Partial<Record<string, string>>) => [
  ...new Set(slugs.map(slug => words[slug]).filter(word => word !== undefined)),
];

/** The words under which watch events sort a series. */
export function mapTagsToGenres(slugs: readonly string[]) {
  const genres = [...collect(slugs, GENRES), 'ROMANCE'].slice(0, REPORTED_GENRES);
  const subGenres = collect(slugs, SUB_GENRES);
  if (subGenres.length < FEWEST_SUB_GENRES) subGenres.push('LOVE');
  return {genre: genres.join(), subGenre: subGenres.join()};
}
