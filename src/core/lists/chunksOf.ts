/** The list cut into consecutive pieces; only the last may be shorter. */
export const chunksOf = <Item>(items: readonly Item[], size: number) =>
  Array.from({length: Math.ceil(items.length / size)}, (_, index) =>
    items.slice(index * size, (index + 1) * size),
  );
