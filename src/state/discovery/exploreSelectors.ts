import {type RootState} from '#/core/store/RootState';

export const selectorExploreItems = (state: RootState) => state.Explore.items;
export const selectorExploreSeriesIds = (state: RootState) => state.Explore.seriesIds;
export const selectorExploreLastPageSeriesIds = (state: RootState) => state.Explore.lastPageSeriesIds;
export const selectorExploreActiveIndex = (state: RootState) => state.Explore.activeIndex;
export const selectorExploreBatchId = (state: RootState) => state.Explore.batchId;
export const selectorExploreIsLoading = (state: RootState) => state.Explore.firstPageFetch === 'initial';
export const selectorExploreIsRefreshing = (state: RootState) => state.Explore.firstPageFetch === 'pull';
export const selectorExploreIsFirstPageFetching = (state: RootState) =>
  state.Explore.firstPageFetch !== 'idle';
export const selectorExploreIsPaused = (state: RootState) => state.Explore.isExplorePaused;
export const selectorExploreIsCheckingFirstPlaybackTime = (state: RootState) =>
  state.Explore.isCheckingFirstPlaybackTime;
export const selectorExploreForYouEnabled = (state: RootState) => state.Explore.isForYouEnabled;
export const selectorExploreIsFresh = (state: RootState) => state.Explore.isFresh;
