import {type ValueCursor} from '#/core/records/ValueCursor';
import {type WatchHistoryEpisode, type WatchHistoryRecord} from '#/core/records/WatchHistoryEntry';
import {defineRequest} from '#/core/store/defineRequest';

type SeriesOfUser = {userId: string; videoId: string};

/** A series document as read. */
export type ReadWatchHistoryEntry = WatchHistoryRecord & {id: string};

export const getWatchHistoryRequest = defineRequest<
  {userId: string; lastVisible?: ValueCursor | null},
  {
    data: ReadWatchHistoryEntry[];
    lastVisible: ValueCursor | null;
    /** Counted with the first page only. */
    totalCount?: number;
    totalPages?: number;
    isLoadMore: boolean;
  }
>('watchHistory/fetchWatchHistory', 'user');

export const getWatchEpisodesHistoryRequest = defineRequest<
  SeriesOfUser,
  {episodes: WatchHistoryEpisode[]; videoId: string}
>('watchHistory/fetchWatchEpisodesHistory', 'user');

/** Null: the series has no history. */
export const getWatchSeriesHistoryByIdRequest = defineRequest<SeriesOfUser, ReadWatchHistoryEntry | null>(
  'watchHistory/fetchWatchSeriesHistoryById',
  'user',
);

/** Null: there is nothing that would be newer than what is held. */
export const renewWatchSeriesHistoryRequest = defineRequest<SeriesOfUser, ReadWatchHistoryEntry | null>(
  'watchHistory/renewWatchSeriesHistory',
  'user',
);

/** A level of the batched write, as the document layer takes it. */
type BatchLevel<Data> = {
  collection: string;
  docId: string;
  data?: Data;
  isUpdate?: boolean;
  isDelete?: boolean;
  isMerge?: boolean;
};

type EpisodeWrite = Partial<WatchHistoryEpisode> &
  Pick<WatchHistoryEpisode, 'time' | 'finished' | 'updatedAt'>;

export const actionWatchHistoryRequest = defineRequest<{
  mainCollection: BatchLevel<never>;
  /** Without what is unknown: the document keeps it. */
  subCollection: BatchLevel<WatchHistoryRecord>;
  nestedCollection: BatchLevel<EpisodeWrite>;
  finishedEpisodePosition?: number;
}>('watchHistory/actionWatchHistory', 'user');
