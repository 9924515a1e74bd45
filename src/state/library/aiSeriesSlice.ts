import {createSlice} from '@reduxjs/toolkit';

import {type SeriesRecord} from '#/core/records/SeriesRecord';
import {type TopChartEntry} from '#/core/records/TopChart';
import {type SlicePersistence} from '#/core/store/SlicePersistence';
import {languageChanged} from '#/state/language/languageActions';

import {getAiSeriesRequest} from './aiSeriesRequests';

export type AiSeriesState = {
  series: SeriesRecord[];
  nextGenChart: TopChartEntry[];
  isFetching: boolean;
  /** The fetch key of the last success. */
  fetchedDay: string | null;
  /** Since the last success; counts across launches. */
  failedAttempts: number;
};

declare module '#/core/store/RootState' {
  interface RootState {
    AiSeries: AiSeriesState;
  }
}

const initialState: AiSeriesState = {
  series: [],
  nextGenChart: [],
  isFetching: false,
  fetchedDay: null,
  failedAttempts: 0,
};

export const aiSeriesPersistence: SlicePersistence<AiSeriesState> = {
  fields: {
    series: 'cache',
    nextGenChart: 'cache',
    isFetching: 'transient',
    fetchedDay: 'cache',
    failedAttempts: 'cache',
  },
};

export const {name: aiSeriesName, reducer: aiSeriesReducer} = createSlice({
  name: 'AiSeries',
  initialState,
  reducers: {},
  extraReducers: builder =>
    builder
      .addCase(languageChanged, () => initialState)
      .addCase(getAiSeriesRequest.pending, state => {
        state.isFetching = true;
      })
      .addCase(getAiSeriesRequest.fulfilled, (state, {payload}) => {
        state.series = payload.series;
        state.nextGenChart = payload.nextGenChart;
        state.fetchedDay = payload.fetchKey;
        state.failedAttempts = 0;
      })
      .addCase(getAiSeriesRequest.rejected, state => {
        state.failedAttempts += 1;
      })
      .addMatcher(getAiSeriesRequest.settled, state => {
        state.isFetching = false;
      }),
});
