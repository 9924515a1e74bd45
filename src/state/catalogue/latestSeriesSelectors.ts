import {type RootState} from '#/core/store/RootState';

export const selectorLatestSeries = (state: RootState) => state.LatestSeries.series;
export const selectorLastTwoMonthsSeriesByLikes = (state: RootState) =>
  state.LatestSeries.lastTwoMonthsSeriesByLikes;
