/*
 * Pages through the viewer's saved series and watch history. Each list reads its cursor from the
 * store, and `ofViewer` adds the user to the request when it is dispatched.
 */
import {type PagedList, usePagedList} from '#/catalogue/hooks/usePagedList';
import {type PageRequest} from '#/catalogue/hooks/usePageRequest';
import {type ValueCursor} from '#/core/records/ValueCursor';
import {type AppDispatch, type RootState} from '#/core/store/RootState';
import {selectorUser} from '#/profile/state/userSelectors';

import {getSavedSeriesIds} from '../requests/getSavedSeriesIds';
import {getWatchHistory} from '../requests/getWatchHistory';

// The first pages come with the viewer.

const savedSeries: PagedList<ValueCursor> = {
  name: 'savedSeries',
  // Undefined means nothing to load: a page is on its way, no first page has left a cursor, or the
  // end is reached. With 20 of 50 held the cursor is given; an unknown total counts as 0 and stops
  // the paging.
  selectCursor({Saved: {savedSeriesFetching, lastVisibleSeries, currentSize, totalCount}}) {
    if (savedSeriesFetching || !lastVisibleSeries) return undefined;
    return currentSize < (totalCount ?? 0) ? lastVisibleSeries : undefined;
  },
  request: ofViewer(getSavedSeriesIds),
};

const watchHistory: PagedList<ValueCursor> = {
  name: 'watchHistory',
  selectCursor({WatchHistory: {watchHistoryFetching, lastVisibleSeries, allIds, totalCount}}) {
    if (watchHistoryFetching || !lastVisibleSeries) return undefined;
    return allIds.length < (totalCount ?? 0) ? lastVisibleSeries : undefined;
  },
  request: ofViewer(getWatchHistory),
};

type Start = (asked: {userId: string; lastVisible: ValueCursor | null}) => PageRequest;

/**
 * A function declaration, as the lists above call it while the module loads. Without a user
 * nothing is requested.
 */
function ofViewer(start: Start) {
  return (lastVisible: ValueCursor | null) => async (dispatch: AppDispatch, getState: () => RootState) => {
    const userId = selectorUser(getState())?.userId;
    if (userId) await dispatch(start({userId, lastVisible}));
  };
}

/** Each gives what loads the next page. */
export const useSavedSeriesPages = () => usePagedList(savedSeries);
export const useWatchHistoryPages = () => usePagedList(watchHistory);
