import {createSlice, type PayloadAction} from '@reduxjs/toolkit';

import {type SeriesRecord} from '#/core/records/SeriesRecord';
import {type SlicePersistence} from '#/core/store/SlicePersistence';
import {getMainScreenRequest} from '#/state/home/mainScreenRequests';
import {languageChanged} from '#/state/language/languageActions';

import {clearUserReducer} from './accountActions';
import {getSeriesByTagsRequest} from './profileRequests';

type ProfileState = {
  remindMeSeriesIds: string[];
  /** By tab id. */
  findYourVibeTabSeries: Partial<Record<string, SeriesRecord[]>>;
  findYourVibeTabLoading: Partial<Record<string, boolean>>;
};

declare module '#/core/store/RootState' {
  interface RootState {
    Profile: ProfileState;
  }
}

const initialState: ProfileState = {
  remindMeSeriesIds: [],
  findYourVibeTabSeries: {},
  findYourVibeTabLoading: {},
};

export const profilePersistence: SlicePersistence<ProfileState> = {
  fields: {
    remindMeSeriesIds: 'kept',
    findYourVibeTabSeries: 'cache',
    findYourVibeTabLoading: 'transient',
  },
};

function forgetVibes(state: ProfileState) {
  state.findYourVibeTabSeries = {};
  state.findYourVibeTabLoading = {};
}

export const {
  name: profileName,
  reducer: profileReducer,
  actions: {toggleRemindMeSeries},
} = createSlice({
  name: 'Profile',
  initialState,
  reducers: {
    toggleRemindMeSeries(state, {payload}: PayloadAction<string>) {
      const others = state.remindMeSeriesIds.filter(id => id !== payload);
      const isListed = others.length < state.remindMeSeriesIds.length;
      state.remindMeSeriesIds = isListed ? others : [...others, payload];
    },
  },
  extraReducers: builder =>
    builder
      .addCase(languageChanged, forgetVibes)
      // They may hold series that were removed since.
      .addCase(getMainScreenRequest.fulfilled, forgetVibes)
      .addCase(clearUserReducer, state => {
        state.remindMeSeriesIds = [];
      })
      .addCase(getSeriesByTagsRequest.pending, (state, {meta}) => {
        state.findYourVibeTabLoading[meta.arg.tabId] = true;
      })
      .addCase(getSeriesByTagsRequest.fulfilled, (state, {payload}) => {
        state.findYourVibeTabSeries[payload.tabId] = payload.series;
      })
      .addMatcher(getSeriesByTagsRequest.settled, (state, {meta}) => {
        state.findYourVibeTabLoading[meta.arg.tabId] = false;
      }),
});
