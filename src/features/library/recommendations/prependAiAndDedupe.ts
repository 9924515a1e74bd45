/** The personal picks first, and nothing twice. */
export function prependAiAndDedupe<Item extends {videoId: string}>(
  aiItems: readonly Item[],
  items: readonly Item[] = [],
) {
  if (!aiItems.length) return items;
  const picked = new Set(aiItems.map(({videoId}) => videoId));
  return [...aiItems, ...items.filter(({videoId}) => !picked.has(videoId))];
}
