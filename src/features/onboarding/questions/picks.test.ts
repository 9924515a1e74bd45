import {getPicksVariant, type Pick, togglePick, toSlug} from './picks';

const pick = (value: string, type: Pick['type'] = 'tag'): Pick => ({value, key: value, type});

test('three picks at most: the oldest goes first, a second tap takes a pick back', () => {
  const tap = (picks: readonly Pick[], value: string) => togglePick(picks, pick(value));
  const values = (picks: readonly Pick[]) => picks.map(({value}) => value).join('');
  const four = [...'ABCD'].reduce(tap, []);
  expect(values(four)).toBe('BCD');
  expect(values(tap(four, 'B'))).toBe('CD');
});

test.each([
  [[], 'Series'],
  [[pick('a', 'poster')], 'Series'],
  [[pick('a')], 'TagSlug'],
  [[pick('a', 'poster'), pick('b')], 'TagSlug,Series'],
])('%j counts as %s', (picks, variant) => expect(getPicksVariant(picks)).toBe(variant));

test('slugs keep no underscore at their ends', () => {
  expect(toSlug('Love & Hate, always!')).toBe('love_hate_always');
});
