import {getUniqueTagColors, TAGS_COLORS} from './tagColors';

const tags = (...ids: string[]) => ids.map(tagId => ({tagId}));

test('the tags of a card get colours of their own while there are any', () => {
  expect(getUniqueTagColors(tags('a'), {})).toEqual({});
  expect(getUniqueTagColors(tags('a'), {a: 4})).toEqual({a: 4});
  expect(getUniqueTagColors(tags('a', 'b'), {a: 12, b: 12})).toEqual({a: 12, b: 0});

  const many = tags(...'abcdefghijklmn');
  const colors = getUniqueTagColors(many, Object.fromEntries(many.map(({tagId}) => [tagId, 3])));
  expect(new Set(Object.values(colors)).size).toBe(TAGS_COLORS.length);
  expect(colors.n).toBe(3);
});
