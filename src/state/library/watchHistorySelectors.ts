import {EMPTY_LIST} from '#/core/store/emptyList';
import {type RootState} from '#/core/store/RootState';

import {isWatchHistoryFullyLoaded} from './watchHistoryRules';

export const selectorWatchHistoryIds = (state: RootState) => state.WatchHistory.allIds;
export const selectorWatchHistoryIdsObject = (state: RootState) => state.WatchHistory.byId;
export const selectorWatchHistoryById = (state: RootState, seriesId: string) =>
  state.WatchHistory.byId[seriesId] ?? null;
export const selectorHistoryEpisode = (state: RootState, seriesId: string) =>
  state.WatchHistory.byId[seriesId]?.currentEpisode;
export const selectorFinishedEpisodesBySeriesId = (state: RootState, seriesId: string) =>
  state.WatchHistory.byId[seriesId]?.finishedEpisodes ?? EMPTY_LIST;

export const selectorStartedSeriesIds = (state: RootState) => state.WatchHistory.startedSeriesIds;

export const selectorWatchHistoryWasFetched = (state: RootState) => state.WatchHistory.watchHistoryWasFetched;
export const selectorWatchHistoryTotalCount = (state: RootState) => state.WatchHistory.totalCount;
export const selectorIsWatchHistoryFullyLoaded = ({WatchHistory}: RootState) =>
  isWatchHistoryFullyLoaded({
    wasFetched: WatchHistory.watchHistoryWasFetched,
    totalCount: WatchHistory.totalCount,
    loadedCount: WatchHistory.allIds.length,
  });
