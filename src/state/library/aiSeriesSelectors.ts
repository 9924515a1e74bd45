import {type RootState} from '#/core/store/RootState';

const RETRY_LIMIT = 2;

export const selectorAiSeries = (state: RootState) => state.AiSeries.series;
export const selectorIsAiSeriesFetching = (state: RootState) => state.AiSeries.isFetching;
export const selectorAiSeriesFetchedDay = (state: RootState) => state.AiSeries.fetchedDay;
export const selectorIsAiSeriesRetryLimitReached = (state: RootState) =>
  state.AiSeries.failedAttempts >= RETRY_LIMIT;
