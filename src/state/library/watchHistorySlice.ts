import {createSlice, isAnyOf} from '@reduxjs/toolkit';

import {mapOf, or, recordOf} from '#/core/documents/Shape';
import {type ValueCursor} from '#/core/records/ValueCursor';
import {watchHistoryEntryShape} from '#/core/records/WatchHistoryEntry';
import {type SlicePersistence} from '#/core/store/SlicePersistence';
import {belongingsArrived, isViewerGone} from '#/state/profile/accountActions';

import {
  actionWatchHistoryRequest,
  getWatchEpisodesHistoryRequest,
  getWatchHistoryRequest,
  getWatchSeriesHistoryByIdRequest,
  renewWatchSeriesHistoryRequest,
} from './watchHistoryRequests';
import {
  addFinishedEpisode,
  mergeReadEpisodes,
  mergeWatchHistoryFirstPage,
  mergeWatchHistoryPage,
  type WatchHistoryById,
  writeEpisode,
} from './watchHistoryRules';

type WatchHistoryState = {
  /** Newest first: the pages read, and before them what was written in this run. */
  allIds: string[];
  byId: WatchHistoryById;
  watchHistoryFetching: boolean;
  /** Series written since the page that is on its way was asked for; newest first. */
  writtenIds: string[];
  /** A page request of this run has ended, well or not. */
  watchHistoryWasFetched: boolean;
  totalCount: number | null;
  totalPages: number | null;
  lastVisibleSeries: ValueCursor | null;
  startedSeriesIds: string[];
};

declare module '#/core/store/RootState' {
  interface RootState {
    WatchHistory: WatchHistoryState;
  }
}

const initialState: WatchHistoryState = {
  allIds: [],
  byId: {},
  watchHistoryFetching: false,
  writtenIds: [],
  watchHistoryWasFetched: false,
  totalCount: null,
  totalPages: null,
  lastVisibleSeries: null,
  startedSeriesIds: [],
};

export const watchHistoryPersistence: SlicePersistence<WatchHistoryState> = {
  documents: {byId: or(mapOf(recordOf(watchHistoryEntryShape)), {})},
  fields: {
    allIds: 'kept',
    byId: 'kept',
    watchHistoryFetching: 'transient',
    writtenIds: 'transient',
    watchHistoryWasFetched: 'transient',
    // Paging begins anew, as other devices may have written meanwhile.
    totalCount: 'transient',
    totalPages: 'transient',
    lastVisibleSeries: 'transient',
    startedSeriesIds: 'kept',
  },
};

const isStarted = ({currentEpisode = 0}: {currentEpisode?: number}) => currentEpisode > 2;

const unique = (ids: string[]) => [...new Set(ids)];

export const {name: watchedName, reducer: watchedReducer} = createSlice({
  name: 'WatchHistory',
  initialState,
  reducers: {},
  extraReducers: builder =>
    builder
      .addCase(belongingsArrived, state => {
        state.totalCount = null;
      })
      .addCase(getWatchHistoryRequest.pending, state => {
        state.watchHistoryFetching = true;
        state.writtenIds = [];
      })
      .addCase(getWatchHistoryRequest.fulfilled, (state, {payload}) => {
        const {data, isLoadMore} = payload;
        const page = Object.fromEntries(data.map(entry => [entry.id, entry]));
        const ids = data.map(({id}) => id);
        const startedIds = data.filter(isStarted).map(({id}) => id);
        state.byId = isLoadMore
          ? mergeWatchHistoryPage(state.byId, page)
          : mergeWatchHistoryFirstPage(state.byId, page);
        state.allIds = unique([...(isLoadMore ? state.allIds : state.writtenIds), ...ids]);
        state.startedSeriesIds = isLoadMore ? unique([...state.startedSeriesIds, ...startedIds]) : startedIds;
        state.lastVisibleSeries = payload.lastVisible;
        state.totalCount = payload.totalCount ?? state.totalCount;
        state.totalPages = payload.totalPages || state.totalPages;
      })

      .addCase(getWatchEpisodesHistoryRequest.fulfilled, (state, {payload}) => {
        const held = state.byId[payload.videoId];
        state.byId[payload.videoId] = {
          ...held,
          episodes: mergeReadEpisodes(held?.episodes, payload.episodes),
        };
      })

      .addCase(getWatchSeriesHistoryByIdRequest.fulfilled, (state, {payload}) => {
        if (!payload) return;
        const held = state.byId[payload.id];
        if (held?.updatedAt)
          held.finishedEpisodes = (payload.finishedEpisodes ?? []).reduce(
            addFinishedEpisode,
            held.finishedEpisodes,
          );
        else state.byId[payload.id] = {...held, ...payload};
      })

      .addCase(renewWatchSeriesHistoryRequest.fulfilled, (state, {payload}) => {
        if (payload) state.byId[payload.id] = {...payload, episodes: state.byId[payload.id]?.episodes};
      })

      // At once: who leaves the app now finds the place again, and without a network the answer may take hours.
      .addCase(actionWatchHistoryRequest.pending, (state, {meta: {arg}}) => {
        const {subCollection: series, nestedCollection: episode, finishedEpisodePosition} = arg;
        if (!series.data || !episode.data) return;
        const id = series.docId;
        const held = state.byId[id];
        const written = {...episode.data, videoId: id, chapterId: episode.docId};
        // Before the server has counted, one series more says nothing of how many there are.
        if (!held?.updatedAt && state.totalCount !== null) state.totalCount++;
        state.byId[id] = {
          ...held,
          id,
          ...series.data,
          finishedEpisodes: addFinishedEpisode(held?.finishedEpisodes, finishedEpisodePosition),
          episodes: writeEpisode(held?.episodes, written, episode.isUpdate ?? false),
        };
        state.allIds = unique([id, ...state.allIds]);
        if (state.watchHistoryFetching) state.writtenIds = unique([id, ...state.writtenIds]);
        if (isStarted(series.data)) state.startedSeriesIds = unique([...state.startedSeriesIds, id]);
      })
      .addCase(actionWatchHistoryRequest.rejected, (state, {meta: {arg}}) => {
        const {subCollection: series, nestedCollection: episode} = arg;
        const held = state.byId[series.docId];
        // The server may not have it: the next write has to be whole again.
        if (held?.episodes)
          held.episodes = held.episodes.filter(({chapterId}) => chapterId !== episode.docId);
      })

      .addMatcher(isViewerGone, () => initialState)
      // A dropped answer belongs to a viewer whose history is cleared already.
      .addMatcher(isAnyOf(getWatchHistoryRequest.fulfilled, getWatchHistoryRequest.rejected), state => {
        state.watchHistoryFetching = false;
        state.watchHistoryWasFetched = true;
      }),
});
