/** A list as slices keep it: the records by their key, the last one winning, and the keys in order. */
export const normalize = <Item>(items: readonly Item[], key = 'id' as keyof Item) => ({
  byId: Object.fromEntries(items.map(item => [String(item[key]), item])),
  allIds: items.map(item => String(item[key])),
});
