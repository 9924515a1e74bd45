import {createSlice, isAnyOf} from '@reduxjs/toolkit';

import {type SeriesRecord} from '#/core/records/SeriesRecord';
import {type TopChartEntry} from '#/core/records/TopChart';
import {type SlicePersistence} from '#/core/store/SlicePersistence';
import {getMainScreenRequest} from '#/state/home/mainScreenRequests';
import {languageChanged} from '#/state/language/languageActions';

import {getAiSeriesRequest} from './aiSeriesRequests';

type AiSeriesState = {
  series: SeriesRecord[];
  nextGenChart: TopChartEntry[];
  isFetching: boolean;
  /** The fetch key of the last success. */
  fetchedDay: string | null;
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
};

export const aiSeriesPersistence: SlicePersistence<AiSeriesState> = {
  fields: {
    series: 'cache',
    nextGenChart: 'cache',
    isFetching: 'transient',
    fetchedDay: 'cache',
  },
};

export const {name: aiSeriesName, reducer: aiSeriesReducer} = createSlice({
  name: 'AiSeries',
  initialState,
  reducers: {},
  extraReducers: builder =>
    builder
      .addCase(getAiSeriesRequest.pending, state => {
        state.isFetching = true;
      })
      .addCase(getAiSeriesRequest.fulfilled, (state, {payload}) => {
        state.series = payload.series;
        state.nextGenChart = payload.nextGenChart;
        state.fetchedDay = payload.fetchKey;
      })
      // Those that are there stay until the others come. A home document may be new because series were removed.
      .addMatcher(isAnyOf(languageChanged, getMainScreenRequest.fulfilled), state => {
        state.fetchedDay = null;
      })
      .addMatcher(getAiSeriesRequest.settled, state => {
        state.isFetching = false;
      }),
});
