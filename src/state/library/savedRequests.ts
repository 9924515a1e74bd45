import {type LikedSeriesEntry, type SavedSeriesEntry} from '#/core/records/SavedSeriesEntry';
import {type ValueCursor} from '#/core/records/ValueCursor';
import {defineRequest} from '#/core/store/defineRequest';

/** A shorter page is the last one. */
export const SAVED_PAGE_SIZE = 15;

type UserId = {userId: string};

export const getSavedSeriesIdsRequest = defineRequest<
  UserId & {lastVisible?: ValueCursor | null},
  {
    data: SavedSeriesEntry[];
    lastVisible: ValueCursor | null;
    /** Counted with the first page only. */
    totalCount?: number;
    totalPages?: number;
    isLoadMore: boolean;
    /** Documents read, hidden series included. */
    currentSize: number;
  }
>('saved/fetchSavedSeriesIds', 'user');

/** Null: the series isn't saved. */
export const getSavedSeriesByIdRequest = defineRequest<UserId & {id: string}, SavedSeriesEntry | null>(
  'saved/fetchSavedSeriesById',
  'user',
);

export const getLikedSeriesIdsRequest = defineRequest<UserId, {ids: LikedSeriesEntry[]}>(
  'saved/fetchLikedSeriesIds',
  'user',
);

export const actionSavedSeriesRequest = defineRequest<
  UserId & {
    id: string;
    isDelete: boolean;
    disableMyListTooltip?: boolean;
    toastTopOffset?: number;
    toastSubtitle?: string;
  },
  SavedSeriesEntry & {isDelete: boolean}
>('saved/actionSavedSeries', 'user');

export const actionLikedSeriesRequest = defineRequest<
  UserId & {id: string; isDelete: boolean},
  {id: string; isDelete: boolean}
>('saved/actionLikedSeries', 'user');

export const batchDeleteSavedSeriesRequest = defineRequest<UserId & {ids: string[]}, {ids: string[]}>(
  'saved/batchDeleteSavedSeries',
  'user',
);

export const getMostLikedSeriesRequest = defineRequest<void, {ids: string[]}>('saved/fetchMostLikedSeries');
