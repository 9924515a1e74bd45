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

/** What was written since something was read is newer than the reading. */
const isNewer = (held: {updatedAt?: string} | undefined, read: {updatedAt?: string}) =>
  Boolean(held?.updatedAt && read.updatedAt && held.updatedAt > read.updatedAt);

export function mergeWatchHistoryPage(held: WatchHistoryById, page: WatchHistoryById): WatchHistoryById {
  const merged = {...held};
  for (const [id, read] of Object.entries(page)) {
    if (!read || isNewer(held[id], read)) continue;
    // Pages hold series only: where the viewer is in an episode was read or written apart.
    const episodes = held[id]?.episodes;
    merged[id] = episodes ? {...read, episodes} : read;
  }
  return merged;
}

/** The first page starts the history anew; entries that hold only episodes go, unless they are on it. */
export const mergeWatchHistoryFirstPage = (held: WatchHistoryById, page: WatchHistoryById) =>
  mergeWatchHistoryPage(
    Object.fromEntries(Object.entries(held).filter(([id, entry]) => entry?.updatedAt || page[id])),
    page,
  );

/** What was read lies over what is held: a reading brings one episode, not the whole series. */
export const mergeReadEpisodes = (held: WatchHistoryEpisode[] = [], read: readonly WatchHistoryEpisode[]) => [
  ...read.map(episode => {
    const known = held.find(({chapterId}) => chapterId === episode.chapterId);
    return known && isNewer(known, episode) ? known : episode;
  }),
  ...held.filter(({chapterId}) => !read.some(episode => episode.chapterId === chapterId)),
];

type EpisodeWrite = Partial<WatchHistoryEpisode> & Pick<WatchHistoryEpisode, 'chapterId'>;

/** An update holds only the fields that changed: of an episode that isn't held it says too little. */
export function writeEpisode(episodes: WatchHistoryEpisode[] = [], written: EpisodeWrite, isUpdate: boolean) {
  if (episodes.some(({chapterId}) => chapterId === written.chapterId))
    return episodes.map(episode =>
      episode.chapterId === written.chapterId ? {...episode, ...written} : episode,
    );
  if (isUpdate) return episodes;
  // The same episode may have been published anew.
  const others = episodes.filter(({currentEpisode}) => currentEpisode !== written.currentEpisode);
  return [...others, written as WatchHistoryEpisode];
}
