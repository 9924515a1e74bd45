import {createSelector} from '@reduxjs/toolkit';

import {type SeriesRecord} from '#/core/records/SeriesRecord';
import {type RootState} from '#/core/store/RootState';
import {withoutRemovedIds} from '#/features/catalogue/series/withoutRemovedIds';
import {selectorHomeScreenUpdatedAt} from '#/state/home/mainScreenSelectors';
import {selectorWatchHistoryIds} from '#/state/library/watchHistorySelectors';

import {selectContinueWatchingIds} from './useContinueWatchingIds';

// Configuration that removes series loads Home anew.
const selectListedIds = createSelector(
  selectContinueWatchingIds,
  selectorHomeScreenUpdatedAt,
  withoutRemovedIds,
);
const selectWatchedIds = createSelector(
  selectorWatchHistoryIds,
  selectorHomeScreenUpdatedAt,
  withoutRemovedIds,
);

export const selectorLastUnFinishedSeries = (state: RootState) =>
  selectWatchedIds(state).find(id => !state.WatchHistory.byId[id]?.finished) ?? null;

/** Undefined until the first record is there; a series whose record is still on its way joins when it comes. */
function toRecords(ids: readonly string[], seriesById: Readonly<Partial<Record<string, SeriesRecord>>>) {
  const series = ids.flatMap(id => seriesById[id] ?? []);
  return series.length > 0 || ids.every(id => id in seriesById) ? series : undefined;
}

const selectSeriesById = (state: RootState) => state.Series.seriesById;

export const selectContinueWatchingSeries = createSelector(selectListedIds, selectSeriesById, toRecords);
/** As far as is known. */
export const selectHasWatchedSeries = (state: RootState) => selectContinueWatchingSeries(state)?.length !== 0;

/** Newest first. */
export const selectWatchedSeries = createSelector(selectWatchedIds, selectSeriesById, toRecords);
