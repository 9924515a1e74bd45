import {type ValueCursor} from '#/core/records/ValueCursor';
import {getNextPage} from '#/core/store/pagedList';
import {type PagedList, usePagedList} from '#/features/catalogue/loading/usePagedList';
import {selectorUser} from '#/state/profile/userSelectors';

import {getWatchHistory} from './getWatchHistory';

const watchHistory: PagedList<ValueCursor> = {
  name: 'watchHistory',
  selectCursor({WatchHistory: {watchHistoryFetching, totalCount, allIds, lastVisibleSeries}}) {
    const isLoading = watchHistoryFetching;
    const next = getNextPage({isLoading, totalCount, readCount: allIds.length, end: lastVisibleSeries});
    // The first page comes with the viewer.
    return next ?? undefined;
  },
  request: lastVisible => (dispatch, getState) =>
    dispatch(getWatchHistory({userId: selectorUser(getState())?.userId ?? '', lastVisible})),
};

/** What the viewer has watched, newest first: gives what loads the next page. */
export const useWatchHistoryPages = () => usePagedList(watchHistory);
