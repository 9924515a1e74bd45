import {type SeriesRecord} from '#/core/records/SeriesRecord';
import {type ValueCursor} from '#/core/records/ValueCursor';
import {defineRequest} from '#/core/store/defineRequest';

type LatestSeriesPage = {
  data: SeriesRecord[];
  /** Null: the page was empty. */
  lastVisible: ValueCursor | null;
  totalCount?: number;
  totalPages?: number;
  /** It continues the list. */
  isLoadMore: boolean;
  currentSize: number;
  currentSizeUnfiltered: number;
};

export const getLatestSeriesRequest = defineRequest<
  {lastVisible?: ValueCursor | null; latestSeriesPageSize?: number},
  LatestSeriesPage
>('latestSeries/getLatestSeries', 'language');

export const getLastTwoMonthsSeriesByLikesRequest = defineRequest<void, SeriesRecord[]>(
  'latestSeries/getLastTwoMonthsSeriesByLikes',
);
