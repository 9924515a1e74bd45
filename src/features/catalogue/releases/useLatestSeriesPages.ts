import {type ValueCursor} from '#/core/records/ValueCursor';
import {getNextPage} from '#/core/store/pagedList';

import {type PagedList, usePagedList} from '../loading/usePagedList';
import {getLatestSeries} from './getLatestSeries';

const PAGE_SIZE = 10;

const latestSeries: PagedList<ValueCursor> = {
  name: 'latestSeries',
  selectCursor: ({LatestSeries: {isFetching, totalCount, currentSizeUnfiltered, lastVisible}}) =>
    getNextPage({isLoading: isFetching, totalCount, readCount: currentSizeUnfiltered, end: lastVisible}),
  request: lastVisible => getLatestSeries({lastVisible, latestSeriesPageSize: PAGE_SIZE}),
};

/** The released series, newest first: gives what loads the next page. */
export const useLatestSeriesPages = () => usePagedList(latestSeries);
