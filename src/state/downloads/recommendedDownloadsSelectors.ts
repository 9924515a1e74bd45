import {type RootState} from '#/core/store/RootState';

export const selectorRecommendedDownloadsPool = (state: RootState) => state.RecommendedDownloads.pool;
export const selectorRecommendedDownloadsIsFetching = (state: RootState) =>
  state.RecommendedDownloads.isFetching;
export const selectorRecommendedDownloadsIsExhausted = (state: RootState) =>
  state.RecommendedDownloads.isExhausted;
