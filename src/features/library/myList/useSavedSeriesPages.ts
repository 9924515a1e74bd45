import {type ValueCursor} from '#/core/records/ValueCursor';
import {getNextPage} from '#/core/store/pagedList';
import {type PagedList, usePagedList} from '#/features/catalogue/loading/usePagedList';
import {selectorUser} from '#/state/profile/userSelectors';

import {getSavedSeriesIds} from './getSavedSeriesIds';

const savedSeries: PagedList<ValueCursor> = {
  name: 'savedSeries',
  selectCursor({Saved: {savedSeriesFetching, totalCount, currentSize, lastVisibleSeries}}) {
    const isLoading = savedSeriesFetching;
    const next = getNextPage({isLoading, totalCount, readCount: currentSize, end: lastVisibleSeries});
    // The first page comes with the viewer.
    return next ?? undefined;
  },
  request: lastVisible => (dispatch, getState) =>
    dispatch(getSavedSeriesIds({userId: selectorUser(getState())?.userId ?? '', lastVisible})),
};

/** My List, newest first: gives what loads the next page. */
export const useSavedSeriesPages = () => usePagedList(savedSeries);
