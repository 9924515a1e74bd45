import {createSelector} from '@reduxjs/toolkit';

import {AppConstants} from '#/core/constants/AppConstants';
import {type SavedSeriesEntry} from '#/core/records/SavedSeriesEntry';
import {type SeriesRecord} from '#/core/records/SeriesRecord';
import {type RootState} from '#/core/store/RootState';

/** A saved series, or one of the most liked that My List offers beside them. */
type MyListSeries = SeriesRecord & Partial<Pick<SavedSeriesEntry, 'addedAt'>>;

export const selectorSavedSeriesIds = (state: RootState) => state.Saved.savedSeriesIds;
export const selectorIsSeriesSaved = (state: RootState, seriesId: string) =>
  state.Saved.savedSeriesIds.some(({id}) => id === seriesId);
export const selectorIsSeriesLiked = (state: RootState, seriesId: string) =>
  state.Saved.likedSeriesIds.some(({id}) => id === seriesId);

export const selectorSavedSeriesFetching = (state: RootState) => state.Saved.savedSeriesFetching;
export const selectorSavedSeriesTotalCount = (state: RootState) => state.Saved.totalCount;
export const selectorMostLikedSeriesIds = (state: RootState) => state.Saved.mostLikedSeriesIds;
export const selectorMostLikedSeriesFetching = (state: RootState) => state.Saved.mostLikedSeriesFetching;
const selectorRemovedMostLikedIds = (state: RootState) => state.Saved.removedMostLikedIds;

const selectSeriesById = (state: RootState) => state.Series.seriesById;

const isShown = ({isRemoveContentApp, seriesType}: SeriesRecord) =>
  isRemoveContentApp === false || seriesType === AppConstants.AI_SERIES_TYPE;

export const selectorSavedSeries = createSelector(
  selectorSavedSeriesIds,
  selectSeriesById,
  (entries, seriesById): MyListSeries[] =>
    entries.flatMap(entry => {
      const series = seriesById[entry.id];
      return series && isShown(series) ? [{...entry, ...series}] : [];
    }),
);

export const selectorSavedSeriesWithRecommendations = createSelector(
  selectorSavedSeries,
  selectorSavedSeriesIds,
  selectorMostLikedSeriesIds,
  selectorRemovedMostLikedIds,
  selectSeriesById,
  (saved, savedEntries, mostLikedIds, removedIds, seriesById): MyListSeries[] => {
    const excludedIds = new Set([...savedEntries.map(({id}) => id), ...removedIds]);
    const offered = mostLikedIds
      .flatMap(id => (excludedIds.has(id) ? [] : (seriesById[id] ?? [])))
      .filter(isShown);
    return offered.length > 0 ? [...saved, ...offered] : saved;
  },
);

export const selectorAreAllSavedSeriesRead = ({Saved: {totalCount, currentSize}}: RootState) =>
  totalCount !== null && currentSize >= totalCount;

/** My List: the most liked series join once all saved ones are read. */
export const selectorMyListMergedSeries = (state: RootState) =>
  selectorAreAllSavedSeriesRead(state)
    ? selectorSavedSeriesWithRecommendations(state)
    : selectorSavedSeries(state);

export const selectorHasEverAddedToMyList = (state: RootState) => state.Saved.hasEverAddedToMyList;
export const selectorHasSeenSaveTooltipOverlay = (state: RootState) => state.Saved.hasSeenSaveTooltipOverlay;
export const selectorHasSavedAfterTooltip = (state: RootState) => state.Saved.hasSavedAfterTooltip;
export const selectorSaveTooltipDismissedSeriesIds = (state: RootState) =>
  state.Saved.saveTooltipDismissedSeriesIds;
export const selectorIsSaveTooltipVisible = (state: RootState) => state.Saved.isSaveTooltipVisible;
export const selectorSaveTooltipWithOverlay = (state: RootState) => state.Saved.saveTooltipWithOverlay;
export const selectorWatchedEpisodesCount = (state: RootState, seriesId: string) =>
  state.Saved.watchedEpisodesMap[seriesId]?.length ?? 0;
export const selectorShouldShowMyListTabTooltip = (state: RootState) =>
  state.Saved.shouldShowMyListTabTooltip;
export const selectorMyListTabTooltipRequestedAt = (state: RootState) =>
  state.Saved.myListTabTooltipRequestedAt;
export const selectorHasSeenMyListTabTooltip = (state: RootState) => state.Saved.hasSeenMyListTabTooltip;
