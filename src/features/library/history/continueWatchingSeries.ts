import {createSelector} from '@reduxjs/toolkit';

import {type RootState} from '#/core/store/RootState';
import {withoutRemovedSeries} from '#/features/catalogue/series/withoutRemovedSeries';
import {selectorHomeScreenUpdatedAt} from '#/state/home/mainScreenSelectors';

import {selectContinueWatchingIds} from './useContinueWatchingIds';

const selectListedIds = createSelector(
  selectContinueWatchingIds,
  // Configuration that removes series loads Home anew.
  selectorHomeScreenUpdatedAt,
  ids => withoutRemovedSeries(ids.map(videoId => ({videoId}))).map(({videoId}) => videoId),
);

export const selectHasWatchedSeries = (state: RootState) => selectListedIds(state).length > 0;

/** Undefined until the first record is there; a series whose record is still on its way joins when it comes. */
export const selectContinueWatchingSeries = createSelector(
  selectListedIds,
  (state: RootState) => state.Series.seriesById,
  (ids, seriesById) => {
    const series = ids.flatMap(id => seriesById[id] ?? []);
    return series.length > 0 ? series : undefined;
  },
);
