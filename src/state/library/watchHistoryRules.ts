import {type WatchHistoryEntry, type WatchHistoryEpisode} from '#/core/records/WatchHistoryEntry';

/** By series id. */
export type WatchHistoryById = Partial<Record<string, WatchHistoryEntry>>;

/** The list itself when there is nothing to add. Trailers never count. */
export const addFinishedEpisode = (finished: number[] = [], position?: number | null) =>
  typeof position !== 'number' || position <= 0 || finished.includes(position)
    ? finished
    : [...finished, position];

export const isWatchHistoryFullyLoaded = ({
  wasFetched,
  totalCount,
  loadedCount,
}: {
  wasFetched: boolean;
  totalCount: number | null;
  loadedCount: number;
}) => wasFetched && totalCount !== null && loadedCount >= totalCount;

/** What was written since the page was read is newer than the page. */
const isNewer = (held: WatchHistoryEntry | undefined, read: WatchHistoryEntry) =>
  Boolean(held?.updatedAt && read.updatedAt && held.updatedAt > read.updatedAt);

export function mergeWatchHistoryPage(held: WatchHistoryById, page: WatchHistoryById): WatchHistoryById {
  const merged = {...held};
  for (const [id, read] of Object.entries(page)) if (read && !isNewer(held[id], read)) merged[id] = read;
  return merged;
}

/** The first page starts the history anew; entries that hold only episodes go. */
export const mergeWatchHistoryFirstPage = (held: WatchHistoryById, page: WatchHistoryById) =>
  mergeWatchHistoryPage(
    Object.fromEntries(Object.entries(held).filter(([, entry]) => entry?.updatedAt)),
    page,
  );

type EpisodeWrite = Partial<WatchHistoryEpisode> & Pick<WatchHistoryEpisode, 'chapterId'>;

/** An update holds only the fields that changed: of an episode that isn't held it says too little. */
export function writeEpisode(episodes: WatchHistoryEpisode[] = [], written: EpisodeWrite, isUpdate: boolean) {
  if (episodes.some(({chapterId}) => chapterId === written.chapterId))
    return episodes.map(episode =>
      episode.chapterId === written.chapterId ? {...episode, ...written} : episode,
    );
  return isUpdate ? episodes : [...episodes, written as WatchHistoryEpisode];
}
