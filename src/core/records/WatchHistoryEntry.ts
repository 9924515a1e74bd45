import {flag, key, listOf, number, or, recordOf, type Shape, text} from '../documents/Shape';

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
  /** Missing, as the next one, where the app wrote without knowing the document. */
  finished?: boolean;
  /** The viewer follows the alternative episodes. */
  isAlternative?: boolean;
  /** Positions of the episodes watched to their end. */
  finishedEpisodes?: number[];
};

/** A series as the watch history holds it. One that knows only `episodes` has no `updatedAt`. */
export type WatchHistoryEntry = Partial<WatchHistoryRecord> & {
  id?: string;
  episodes?: WatchHistoryEpisode[];
};

export const watchHistoryEpisodeShape: Shape<WatchHistoryEpisode> = {
  chapterId: key,
  videoId: or(text, ''),
  name: or(text, ''),
  coverUrl: or(text, ''),
  currentEpisode: or(number, 0),
  time: or(number, 0),
  totalEpisodes: or(number, 0),
  updatedAt: or(text, ''),
  finished: or(flag, false),
};

export const watchHistoryShape: Shape<WatchHistoryRecord> = {
  updatedAt: or(text, ''),
  currentEpisode: or(number, 0),
  finished: flag,
  isAlternative: flag,
  finishedEpisodes: listOf(number),
};

export const watchHistoryEntryShape: Shape<WatchHistoryEntry> = {
  ...watchHistoryShape,
  id: text,
  updatedAt: text,
  currentEpisode: number,
  episodes: listOf(recordOf(watchHistoryEpisodeShape)),
};
