import {type ValueCursor} from '#/core/records/ValueCursor';
import {getNextPage} from '#/core/store/pagedList';
import {type AppDispatch, type RootState} from '#/core/store/RootState';
import {selectorIsLatestSeriesRequested} from '#/state/app/appSelectors';
import {setLatestSeriesRequested} from '#/state/app/appSlice';

import {type PagedList, usePagedList} from '../loading/usePagedList';
import {getLatestSeries} from './getLatestSeries';

const PAGE_SIZE = 10;

const latestSeries: PagedList<ValueCursor> = {
  name: 'latestSeries',
  selectCursor(state: RootState) {
    const {isFetching, lastVisible, currentSizeUnfiltered, totalCount} = state.LatestSeries;
    return getNextPage({
      isLoading: isFetching,
      // Each launch begins anew, with the old list on the screen until then.
      totalCount: selectorIsLatestSeriesRequested(state) ? totalCount : null,
      readCount: currentSizeUnfiltered,
      end: lastVisible,
    });
  },
  request: lastVisible => (dispatch: AppDispatch) => {
    const answer = dispatch(getLatestSeries({lastVisible, latestSeriesPageSize: PAGE_SIZE}));
    dispatch(setLatestSeriesRequested(true));
    return answer;
  },
};

/** The released series, newest first: gives what loads the next page. */
export const useLatestSeriesPages = () => usePagedList(latestSeries);
