import {createSlice} from '@reduxjs/toolkit';

import {type SeriesRecord} from '#/core/records/SeriesRecord';
import {type ValueCursor} from '#/core/records/ValueCursor';
import {addPage} from '#/core/store/pagedList';
import {type SlicePersistence} from '#/core/store/SlicePersistence';
import {getMainScreenRequest} from '#/state/home/mainScreenRequests';
import {languageChanged} from '#/state/language/languageActions';

import {getLastTwoMonthsSeriesByLikesRequest, getLatestSeriesRequest} from './latestSeriesRequests';

type LatestSeriesState = {
  /** Newest first, page by page. */
  series: SeriesRecord[];
  isFetching: boolean;
  lastVisible: ValueCursor | null;
  currentSize: number;
  /** Documents read, hidden ones included. */
  currentSizeUnfiltered: number;
  totalCount: number | null;
  totalPages: number | null;
  lastTwoMonthsSeriesByLikes: SeriesRecord[];
};

declare module '#/core/store/RootState' {
  interface RootState {
    LatestSeries: LatestSeriesState;
  }
}

const initialState: LatestSeriesState = {
  series: [],
  isFetching: false,
  lastVisible: null,
  currentSize: 0,
  currentSizeUnfiltered: 0,
  totalCount: null,
  totalPages: null,
  lastTwoMonthsSeriesByLikes: [],
};

export const latestSeriesPersistence: SlicePersistence<LatestSeriesState> = {
  fields: {
    series: 'cache',
    isFetching: 'transient',
    // Each launch reads the list anew, which stays until then.
    lastVisible: 'transient',
    currentSize: 'transient',
    currentSizeUnfiltered: 'transient',
    totalCount: 'transient',
    totalPages: 'transient',
    lastTwoMonthsSeriesByLikes: 'cache',
  },
};

export const {name: latestSeriesName, reducer: latestSeriesReducer} = createSlice({
  name: 'LatestSeries',
  initialState,
  reducers: {},
  extraReducers: builder =>
    builder
      .addCase(languageChanged, ({lastTwoMonthsSeriesByLikes}) => ({
        ...initialState,
        lastTwoMonthsSeriesByLikes,
      }))
      // The list is read anew, and stays until then: series may have been removed.
      .addCase(getMainScreenRequest.fulfilled, state => {
        state.totalCount = null;
      })
      .addCase(getLatestSeriesRequest.pending, state => {
        state.isFetching = true;
      })
      .addCase(getLatestSeriesRequest.fulfilled, (state, {payload}) => {
        const held = payload.isLoadMore ? state : initialState;
        state.series = addPage(held.series, payload.data);
        state.currentSize = held.currentSize + payload.currentSize;
        state.currentSizeUnfiltered = held.currentSizeUnfiltered + payload.currentSizeUnfiltered;
        state.lastVisible = payload.lastVisible;
        state.totalCount = payload.totalCount ?? state.totalCount;
        state.totalPages = payload.totalPages ?? state.totalPages;
      })
      .addCase(getLastTwoMonthsSeriesByLikesRequest.fulfilled, (state, {payload}) => {
        state.lastTwoMonthsSeriesByLikes = payload;
      })
      .addCase(getLastTwoMonthsSeriesByLikesRequest.rejected, state => {
        state.lastTwoMonthsSeriesByLikes = [];
      })
      .addMatcher(getLatestSeriesRequest.settled, state => {
        state.isFetching = false;
      }),
});
