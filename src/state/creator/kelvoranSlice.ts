import {createSlice} from '@reduxjs/toolkit';

import {type SeriesRecord} from '#/core/records/SeriesRecord';
import {fieldSetters} from '#/core/store/fieldSetters';
import {type SlicePersistence} from '#/core/store/SlicePersistence';

import {getKelvoranChannelSeriesRequest} from './kelvoranRequests';

type KelvoranState = {
  /** In no particular order. */
  series: SeriesRecord[];
  isFetching: boolean;
  /** The app's language of the last success. */
  fetchedLanguage?: string;
  /** Since the last success. */
  failedAttempts: number;
  /** The session in which Home showed the creator's block. */
  blockShownSession?: number;
  /** From where the viewer enters the creator's tab. */
  tabEntryPlace?: string;
  /** A link waits for the end of onboarding to land on the tab. */
  isLinkLandingPending: boolean;
};

declare module '#/core/store/RootState' {
  interface RootState {
    Kelvoran: KelvoranState;
  }
}

const initialState: KelvoranState = {
  series: [],
  isFetching: false,
  failedAttempts: 0,
  isLinkLandingPending: false,
};

export const kelvoranPersistence: SlicePersistence<KelvoranState> = {
  fields: {
    series: 'transient',
    isFetching: 'transient',
    fetchedLanguage: 'transient',
    failedAttempts: 'transient',
    blockShownSession: 'transient',
    tabEntryPlace: 'transient',
    isLinkLandingPending: 'kept',
  },
};

const set = fieldSetters<KelvoranState>();

export const {
  name: kelvoranName,
  reducer: kelvoranReducer,
  actions: {
    setKelvoranBlockShownSession,
    setKelvoranTabEntryPlace,
    setKelvoranLinkLandingPending,
    clearKelvoranTabEntry,
  },
} = createSlice({
  name: 'Kelvoran',
  initialState,
  reducers: {
    setKelvoranBlockShownSession: set('blockShownSession'),
    setKelvoranTabEntryPlace: set('tabEntryPlace'),
    setKelvoranLinkLandingPending: set('isLinkLandingPending'),
    clearKelvoranTabEntry(state) {
      delete state.tabEntryPlace;
      state.isLinkLandingPending = false;
    },
  },
  extraReducers: builder =>
    builder
      .addCase(getKelvoranChannelSeriesRequest.pending, state => {
        state.isFetching = true;
      })
      .addCase(getKelvoranChannelSeriesRequest.fulfilled, (state, {payload}) => {
        state.series = payload.series;
        state.fetchedLanguage = payload.language;
        state.failedAttempts = 0;
      })
      .addCase(getKelvoranChannelSeriesRequest.rejected, state => {
        state.failedAttempts += 1;
      })
      .addMatcher(getKelvoranChannelSeriesRequest.settled, state => {
        state.isFetching = false;
      }),
});
