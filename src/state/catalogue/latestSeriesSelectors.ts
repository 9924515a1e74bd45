import {type RootState} from '#/core/store/RootState';

export const selectorLatestSeries = (state: RootState) => state.LatestSeries.series;
export const selectorLatestSeriesTotalCount = (state: RootState) => state.LatestSeries.totalCount;
export const selectorLatestSeriesCurrentSizeUnfiltered = (state: RootState) =>
  state.LatestSeries.currentSizeUnfiltered;
export const selectorLatestSeriesLastVisible = (state: RootState) => state.LatestSeries.lastVisible;
export const selectorLatestSeriesFetching = (state: RootState) => state.LatestSeries.isFetching;
export const selectorLastTwoMonthsSeriesByLikes = (state: RootState) =>
  state.LatestSeries.lastTwoMonthsSeriesByLikes;
