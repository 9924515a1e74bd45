/** In the order of the ids. What they don't name comes first, in its own order. */
export const sortLike = <Item>(
  items: readonly Item[],
  ids: readonly string[],
  getId: (item: Item) => string,
) => items.toSorted((one, other) => ids.indexOf(getId(one)) - ids.indexOf(getId(other)));
