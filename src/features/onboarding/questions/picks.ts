/** Something that the viewer likes: `value` is the id of a tag or of a series. */
export type Pick = {value: string; key: string; type: 'tag' | 'poster'};

const MAX_PICKS = 3;

/** The oldest pick makes room for a fourth. */
export function togglePick(picks: readonly Pick[], pick: Pick): readonly Pick[] {
  const others = picks.filter(({value}) => value !== pick.value);
  return others.length < picks.length ? others : [...picks, pick].slice(-MAX_PICKS);
}

export function getPicksVariant(picks: readonly Pick[]) {
  if (!picks.some(({type}) => type === 'tag')) return 'Series';
  return picks.some(({type}) => type === 'poster') ? 'TagSlug,Series' : 'TagSlug';
}

export const getPickedValues = (picks: readonly Pick[], type: Pick['type']) =>
  picks.filter(pick => pick.type === type).map(({value}) => value);

/** For test ids. */
export const toSlug = (text: string) =>
  text
    .toLowerCase()
    .replace(/[^a-z0-9]+/g, '_')
    .replace(/^_|_$/g, '');
