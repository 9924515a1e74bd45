/** In the order of the ids. What they don't name comes first, in its own order. */
export const sortLike = <Item>(
  items: readonly Item[],
  ids: readonly string[],
  getId: (item: Item) => string,
) => [...items].sort((one, other) => ids.indexOf(getId(one)) - ids.indexOf(getId(other)));
