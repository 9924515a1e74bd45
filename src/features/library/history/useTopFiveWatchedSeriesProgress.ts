import {createSelector} from '@reduxjs/toolkit';

import {useAppSelector} from '#/core/store/hooks';
import {type RootState} from '#/core/store/RootState';
import {selectorSeriesFetching} from '#/state/catalogue/seriesSelectors';
import {
  selectorWatchHistoryIds,
  selectorWatchHistoryIdsObject,
  selectorWatchHistoryWasFetched,
} from '#/state/library/watchHistorySelectors';

import {
  convertWatchedSeriesProgressToString,
  getOverallWatchProgress,
  getTopFiveWatchedSeries,
} from './watchedSeriesProgress';

const selectIsLoading = (state: RootState) =>
  !selectorWatchHistoryWasFetched(state) || selectorSeriesFetching(state);

const selectProgressText = createSelector(
  selectIsLoading,
  selectorWatchHistoryIds,
  selectorWatchHistoryIdsObject,
  (state: RootState) => state.Series.seriesById,
  (isLoading, ...history) => {
    const lines = isLoading ? [] : getTopFiveWatchedSeries(...history);
    return lines.length
      ? convertWatchedSeriesProgressToString(lines, getOverallWatchProgress(...history))
      : null;
  },
);

/** In one line, how far the viewer has come in the series that they know best. */
export const useTopFiveWatchedSeriesProgress = () => ({
  isLoadingTopWatchedSeriesProgress: useAppSelector(selectIsLoading),
  topWatchedSeriesProgressString: useAppSelector(selectProgressText),
});
