/** How far a list has been read that comes page by page. */
type PagesRead<Cursor> = {
  isLoading: boolean;
  /** Documents there were when the first page was read; null: none was read yet. */
  totalCount: number | null | undefined;
  /** Documents read since, those that aren't shown included. */
  readCount: number;
  /** Where the last page ended; null: it was empty. */
  end: Cursor | null | undefined;
};

/** Where the next page starts: null for the first one; undefined while a page is read and after the last. */
export function getNextPage<Cursor>({isLoading, totalCount, readCount, end}: PagesRead<Cursor>) {
  if (isLoading) return undefined;
  if (typeof totalCount !== 'number') return null;
  return readCount < totalCount ? (end ?? undefined) : undefined;
}

/** The list with one more page. A document that moved on between two reads doesn't come twice. */
export function addPage<Item extends {videoId: string}>(held: readonly Item[] = [], page: readonly Item[]) {
  const known = new Set(held.map(({videoId}) => videoId));
  return [...held, ...page.filter(({videoId}) => !known.has(videoId))];
}
