import {createSlice, isAnyOf, type PayloadAction} from '@reduxjs/toolkit';

import {type CurrentSeries} from '#/core/records/CurrentSeries';
import {type EpisodeFinishedTrackData} from '#/core/records/EpisodeFinishedTrackData';
import {type EpisodeListEntry, type EpisodeRecord} from '#/core/records/EpisodeRecord';
import {type PostPlayAnswers, type PostPlayToastReaction} from '#/core/records/PostPlayAnswers';
import {type SeriesRecord} from '#/core/records/SeriesRecord';
import {fieldSetters} from '#/core/store/fieldSetters';
import {pickFields} from '#/core/store/pickFields';
import {type SlicePersistence} from '#/core/store/SlicePersistence';
import {languageChanged} from '#/state/language/languageActions';
import {clearAttributionAiSeries, clearUserReducer} from '#/state/profile/accountActions';

import {
  getPhKeysRequest,
  getSeriesByIdRequest,
  getSeriesByIdsListRequest,
  handleSeriesFinishedEventRequest,
  type PhKeys,
} from './seriesRequests';

type SeriesState = {
  // The cache
  /** An id without a record belongs to a series that is gone. */
  seriesById: Partial<Record<string, SeriesRecord>>;
  /** Ids of the cache, the one stored longest ago first. */
  seriesByIdOrder: string[];
  /** The main-screen cache key under which the cache was last emptied. */
  seriesContentKey: string | null;
  seriesError: boolean;
  seriesFetching: boolean;
  phKeys?: PhKeys;

  // The player
  currentSeries: CurrentSeries | null;
  currentEpisode: EpisodeRecord | null;
  episodesList: EpisodeListEntry[];
  /** Indices of `episodesList`. */
  episodes: number[];
  countTrailers: number;
  episodeFinishedTrackData: EpisodeFinishedTrackData | null;

  // What the viewer finished and said of it
  finishedSeriesIds: string[];
  postPlayAnswersBySeriesId: Partial<Record<string, PostPlayAnswers>>;
  /** Its ids, the series answered last stands last. */
  postPlayAnswersOrder: string[];
  postPlayToastReaction: PostPlayToastReaction | null;
};

declare module '#/core/store/RootState' {
  interface RootState {
    Series: SeriesState;
  }
}

const MAX_CACHED_SERIES = 500;
const MAX_ANSWERED_SERIES = 500;

const initialState: SeriesState = {
  seriesById: {},
  seriesByIdOrder: [],
  seriesContentKey: null,
  seriesError: false,
  seriesFetching: false,
  phKeys: undefined,
  currentSeries: null,
  currentEpisode: null,
  episodesList: [],
  episodes: [],
  countTrailers: 0,
  episodeFinishedTrackData: null,
  finishedSeriesIds: [],
  postPlayAnswersBySeriesId: {},
  postPlayAnswersOrder: [],
  postPlayToastReaction: null,
};

export const seriesPersistence: SlicePersistence<SeriesState> = {
  fields: {
    seriesById: 'cache',
    seriesByIdOrder: 'cache',
    seriesContentKey: 'cache',
    seriesError: 'transient',
    seriesFetching: 'transient',
    phKeys: 'kept',
    currentSeries: 'transient',
    currentEpisode: 'transient',
    episodesList: 'transient',
    episodes: 'transient',
    countTrailers: 'transient',
    episodeFinishedTrackData: 'kept',
    finishedSeriesIds: 'kept',
    postPlayAnswersBySeriesId: 'kept',
    postPlayAnswersOrder: 'kept',
    postPlayToastReaction: 'transient',
  },
};

/** The ids from the oldest to the newest, without those that became too many: an object keeps no order of numbers. */
function keepNewest(
  held: Record<string, unknown>,
  order: readonly string[],
  added: readonly string[],
  limit: number,
) {
  const ids = new Set(added);
  const newOrder = [...order.filter(id => !ids.has(id)), ...ids];
  for (const id of newOrder.splice(0, newOrder.length - limit)) delete held[id];
  return newOrder;
}

function storeSeries(state: SeriesState, records: readonly (SeriesRecord | null)[]) {
  const stored = records.filter(record => record !== null);
  if (stored.length === 0) return;
  for (const record of stored) state.seriesById[record.id] = record;
  const ids = stored.map(({id}) => id);
  state.seriesByIdOrder = keepNewest(state.seriesById, state.seriesByIdOrder, ids, MAX_CACHED_SERIES);
}

/** The catalogue stays valid for everybody, and a player may be open. */
const VIEWERLESS_FIELDS = [
  'phKeys',
  'seriesById',
  'seriesByIdOrder',
  'seriesContentKey',
  'currentSeries',
  'currentEpisode',
  'episodesList',
  'episodes',
  'countTrailers',
] as const satisfies (keyof SeriesState)[];

function forgetCachedSeries(state: SeriesState) {
  state.seriesById = {};
  state.seriesByIdOrder = [];
}

const set = fieldSetters<SeriesState>();

export const {
  name: seriesName,
  reducer: seriesReducer,
  actions: {
    clearSeriesById,
    setCurrentSeries,
    setCurrentEpisode,
    setCountTrailers,
    setEpisodeFinishedTrackData,
    setEpisodesData,
    setSeriesContentKey,
    setPostPlayAnswers,
    setPostPlayToastReaction,
    resetPostPlayAnswers,
    removePostPlayAnswers,
  },
} = createSlice({
  name: 'Series',
  initialState,
  reducers: {
    clearSeriesById: forgetCachedSeries,
    setCurrentSeries: set('currentSeries'),
    setCurrentEpisode: set('currentEpisode'),
    setCountTrailers: set('countTrailers'),
    setEpisodeFinishedTrackData: set('episodeFinishedTrackData'),
    setEpisodesData(state, {payload}: PayloadAction<{list: EpisodeListEntry[]; array: number[]}>) {
      state.episodesList = payload.list;
      state.episodes = payload.array;
    },
    setSeriesContentKey: set('seriesContentKey'),
    setPostPlayAnswers(state, {payload}: PayloadAction<{seriesId: string; answers: PostPlayAnswers}>) {
      const {postPlayAnswersBySeriesId: held, postPlayAnswersOrder: order} = state;
      held[payload.seriesId] = payload.answers;
      state.postPlayAnswersOrder = keepNewest(held, order, [payload.seriesId], MAX_ANSWERED_SERIES);
    },
    setPostPlayToastReaction: set('postPlayToastReaction'),
    resetPostPlayAnswers(state) {
      state.postPlayAnswersBySeriesId = {};
      state.postPlayAnswersOrder = [];
    },
    removePostPlayAnswers(state, {payload}: PayloadAction<string[]>) {
      for (const seriesId of payload) delete state.postPlayAnswersBySeriesId[seriesId];
      state.postPlayAnswersOrder = state.postPlayAnswersOrder.filter(id => !payload.includes(id));
    },
  },
  extraReducers: builder =>
    builder
      .addCase(languageChanged, forgetCachedSeries)
      .addCase(clearUserReducer, () => initialState)
      // What the viewer did goes.
      .addCase(clearAttributionAiSeries, state => ({
        ...initialState,
        ...pickFields(state, VIEWERLESS_FIELDS),
      }))
      .addCase(getPhKeysRequest.fulfilled, (state, {payload}) => {
        state.phKeys = payload;
      })
      .addCase(getSeriesByIdRequest.fulfilled, (state, {payload}) => storeSeries(state, [payload]))
      .addCase(getSeriesByIdsListRequest.fulfilled, (state, {payload, meta}) => {
        storeSeries(state, payload);
        for (const id of meta.arg.seriesIds) state.seriesById[id] ??= undefined;
      })
      .addCase(handleSeriesFinishedEventRequest.fulfilled, (state, {payload}) => {
        const {videoId} = payload.series;
        if (!state.finishedSeriesIds.includes(videoId)) state.finishedSeriesIds.push(videoId);
      })
      .addMatcher(isAnyOf(getSeriesByIdRequest.pending, getSeriesByIdsListRequest.pending), state => {
        state.seriesFetching = true;
      })
      .addMatcher(isAnyOf(getSeriesByIdRequest.rejected, getSeriesByIdsListRequest.rejected), state => {
        state.seriesError = true;
      })
      .addMatcher(isAnyOf(getSeriesByIdRequest.settled, getSeriesByIdsListRequest.settled), state => {
        state.seriesFetching = false;
      }),
});
