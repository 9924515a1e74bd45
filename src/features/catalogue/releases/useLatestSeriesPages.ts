import {type ValueCursor} from '#/core/records/ValueCursor';
import {type AppDispatch, type RootState} from '#/core/store/RootState';
import {selectorIsLatestSeriesRequested} from '#/state/app/appSelectors';
import {setLatestSeriesRequested} from '#/state/app/appSlice';

import {type PagedList, usePagedList} from '../loading/usePagedList';
import {getLatestSeries} from './getLatestSeries';

const PAGE_SIZE = 10;

const latestSeries: PagedList<ValueCursor> = {
  name: 'latestSeries',
  selectCursor(state: RootState) {
    const {isFetching, series, lastVisible, currentSizeUnfiltered, totalCount} = state.LatestSeries;
    if (isFetching) return undefined;
    // Each launch begins anew, with the old list on the screen until then.
    if (!selectorIsLatestSeriesRequested(state) || !series.length) return null;
    return lastVisible && currentSizeUnfiltered < (totalCount ?? 0) ? lastVisible : undefined;
  },
  request: lastVisible => (dispatch: AppDispatch) => {
    const answer = dispatch(getLatestSeries({lastVisible, latestSeriesPageSize: PAGE_SIZE}));
    dispatch(setLatestSeriesRequested(true));
    return answer;
  },
};

/** The released series, newest first: gives what loads the next page. */
export const useLatestSeriesPages = () => usePagedList(latestSeries);
