/** `continueWatching/{uid}/series/{videoId}/episodes/{chapterId}` */
export type WatchHistoryEpisode = {
  chapterId: string;
  videoId: string;
  name: string;
  coverUrl: string;
  /** The episode's position. */
  currentEpisode: number;
  /** Where to go on, in seconds; 0 once watched to the end. */
  time: number;
  totalEpisodes: number;
  updatedAt: string;
  finished: boolean;
};

/** `continueWatching/{uid}/series/{videoId}` */
export type WatchHistoryRecord = {
  updatedAt: string;
  /** Position of the episode watched last. */
  currentEpisode: number;
  finished: boolean;
  /** The viewer follows the alternative episodes. */
  isAlternative: boolean;
  /** Positions of the episodes watched to their end. */
  finishedEpisodes?: number[];
};

/** A series as the watch history holds it. One that knows only `episodes` has no `updatedAt`. */
export type WatchHistoryEntry = Partial<WatchHistoryRecord> & {
  id?: string;
  episodes?: WatchHistoryEpisode[];
};
