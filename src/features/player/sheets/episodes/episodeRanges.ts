/** So many episodes stand on one page of the grid. */
export const RANGE_SIZE = 20;

export const getRangeOf = (index: number) => Math.floor(index / RANGE_SIZE);

type Entry = {position: number};

/** By the places in the player's list, trailers included, and named by the episodes that stand there. */
export const getEpisodeRanges = (entries: readonly Entry[]) =>
  Array.from({length: Math.ceil(entries.length / RANGE_SIZE)}, (_, range) => {
    const start = range * RANGE_SIZE;
    const positions = entries.slice(start, start + RANGE_SIZE).map(({position}) => position);
    const [first, last] = [Math.max(positions[0]!, 1), Math.max(positions.at(-1)!, 1)];
    return {start, count: positions.length, label: first === last ? String(first) : `${first}-${last}`};
  });

/** The twenty episodes round the given one, as events name them. */
export function getReportedRange(episode: number, total: number) {
  const first = RANGE_SIZE * Math.floor(Math.max(episode - 1, 0) / RANGE_SIZE) + 1;
  return `${first}-${Math.min(first + RANGE_SIZE - 1, total)}`;
}
