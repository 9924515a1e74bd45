import {createSlice, isAnyOf, type PayloadAction} from '@reduxjs/toolkit';

import {listOf, or, recordOf} from '#/core/documents/Shape';
import {
  type LikedSeriesEntry,
  likedSeriesShape,
  type SavedSeriesEntry,
  savedSeriesShape,
} from '#/core/records/SavedSeriesEntry';
import {type ValueCursor} from '#/core/records/ValueCursor';
import {fieldSetters} from '#/core/store/fieldSetters';
import {type SlicePersistence} from '#/core/store/SlicePersistence';
import {clock} from '#/platform/clock/clock';
import {playerClosed} from '#/state/playback/playerActions';
import {belongingsArrived, isViewerGone} from '#/state/profile/accountActions';

import {
  actionLikedSeriesRequest,
  actionSavedSeriesRequest,
  batchDeleteSavedSeriesRequest,
  getLikedSeriesIdsRequest,
  getMostLikedSeriesRequest,
  getSavedSeriesByIdRequest,
  getSavedSeriesIdsRequest,
  SAVED_PAGE_SIZE,
} from './savedRequests';

type Wish = SavedSeriesEntry & {isDelete: boolean};

export type SavedState = {
  /** Newest first. */
  savedSeriesIds: SavedSeriesEntry[];
  likedSeriesIds: LikedSeriesEntry[];
  /** By series id: what the server has, where the viewer has touched the heart in this run. */
  confirmedLikes: Partial<Record<string, boolean>>;
  /** Null: no first page was read in this run. */
  totalCount: number | null;
  totalPages: number | null;
  savedSeriesFetching: boolean;
  lastVisibleSeries: ValueCursor | null;
  /** Saved documents known so far, hidden series included. */
  currentSize: number;
  /** Made since the page that is on its way was asked for. */
  newWishes: Wish[];
  /** By series id: the last wish that no server has answered, and what was there before. */
  unconfirmed: Partial<Record<string, {requestId: string; before?: SavedSeriesEntry}>>;
  mostLikedSeriesIds: string[];
  mostLikedSeriesFetching: boolean;
  removedMostLikedIds: string[];

  // Tooltips
  hasEverAddedToMyList: boolean;
  hasSeenSaveTooltipOverlay: boolean;
  hasSavedAfterTooltip: boolean;
  saveTooltipDismissedSeriesIds: string[];
  isSaveTooltipVisible: boolean;
  saveTooltipWithOverlay: boolean;
  /** By series id: the first episodes that were watched to their end. */
  watchedEpisodesMap: Partial<Record<string, string[]>>;
  shouldShowMyListTabTooltip: boolean;
  myListTabTooltipRequestedAt: number | null;
  hasSeenMyListTabTooltip: boolean;
};

declare module '#/core/store/RootState' {
  interface RootState {
    Saved: SavedState;
  }
}

const MAX_WATCHED_EPISODES = 3;

const initialState: SavedState = {
  savedSeriesIds: [],
  likedSeriesIds: [],
  confirmedLikes: {},
  totalCount: null,
  totalPages: null,
  savedSeriesFetching: false,
  lastVisibleSeries: null,
  currentSize: 0,
  newWishes: [],
  unconfirmed: {},
  mostLikedSeriesIds: [],
  mostLikedSeriesFetching: false,
  removedMostLikedIds: [],
  hasEverAddedToMyList: false,
  hasSeenSaveTooltipOverlay: false,
  hasSavedAfterTooltip: false,
  saveTooltipDismissedSeriesIds: [],
  isSaveTooltipVisible: false,
  saveTooltipWithOverlay: false,
  watchedEpisodesMap: {},
  shouldShowMyListTabTooltip: false,
  myListTabTooltipRequestedAt: null,
  hasSeenMyListTabTooltip: false,
};

export const savedPersistence: SlicePersistence<SavedState> = {
  documents: {
    savedSeriesIds: or(listOf(recordOf(savedSeriesShape)), []),
    likedSeriesIds: or(listOf(recordOf(likedSeriesShape)), []),
  },
  fields: {
    savedSeriesIds: 'kept',
    likedSeriesIds: 'kept',
    confirmedLikes: 'transient',
    totalCount: 'transient',
    totalPages: 'transient',
    savedSeriesFetching: 'transient',
    lastVisibleSeries: 'transient',
    currentSize: 'transient',
    newWishes: 'transient',
    unconfirmed: 'transient',
    mostLikedSeriesIds: 'kept',
    mostLikedSeriesFetching: 'transient',
    removedMostLikedIds: 'kept',
    hasEverAddedToMyList: 'kept',
    hasSeenSaveTooltipOverlay: 'kept',
    hasSavedAfterTooltip: 'kept',
    saveTooltipDismissedSeriesIds: 'kept',
    isSaveTooltipVisible: 'transient',
    saveTooltipWithOverlay: 'transient',
    watchedEpisodesMap: 'kept',
    shouldShowMyListTabTooltip: 'kept',
    myListTabTooltipRequestedAt: 'kept',
    hasSeenMyListTabTooltip: 'kept',
  },
};

const without = <Entry extends {id: string}>(entries: Entry[], ...ids: string[]) =>
  entries.filter(({id}) => !ids.includes(id));

/** Keeps the counts in step, so that the paging still sees the end of the list. */
function replaceSavedSeries(state: SavedState, entries: SavedSeriesEntry[]) {
  const change = entries.length - state.savedSeriesIds.length;
  state.savedSeriesIds = entries;
  if (state.totalCount === null) return;
  state.totalCount += change;
  state.currentSize += change;
}

function applyWish(state: SavedState, wish: Wish) {
  const {id, addedAt, isDelete} = wish;
  const others = without(state.savedSeriesIds, id);
  replaceSavedSeries(state, isDelete ? others : [{id, addedAt}, ...others]);
  if (state.savedSeriesFetching) state.newWishes.push(wish);
}

const isLiked = (state: SavedState, id: string) => state.likedSeriesIds.some(entry => entry.id === id);

function showLike(state: SavedState, id: string, isShown: boolean) {
  const others = without(state.likedSeriesIds, id);
  state.likedSeriesIds = isShown ? [...others, {id}] : others;
}

/** The viewer's own wishes outlast a list that was read before they came true. */
function replaceLikes(state: SavedState, entries: LikedSeriesEntry[]) {
  const wishes = Object.entries(state.confirmedLikes).filter(
    ([id, wasLiked]) => isLiked(state, id) !== wasLiked,
  );
  state.likedSeriesIds = entries;
  state.confirmedLikes = Object.fromEntries(wishes);
  for (const [id, wasLiked] of wishes) showLike(state, id, !wasLiked);
}

const set = fieldSetters<SavedState>();

export const {
  name: savedName,
  reducer: savedReducer,
  actions: {
    toggleSeriesLike,
    removeMostLikedSeries,
    setHasSeenSaveTooltipOverlay,
    setSaveTooltipVisible,
    addSaveTooltipDismissedSeries,
    setHasSavedAfterTooltip,
    addWatchedEpisode,
    setShouldShowMyListTabTooltip,
    setMyListTabTooltipRequestedAt,
    setHasSeenMyListTabTooltip,
  },
} = createSlice({
  name: 'Saved',
  initialState,
  reducers: {
    toggleSeriesLike(state, {payload: id}: PayloadAction<string>) {
      const wasLiked = isLiked(state, id);
      state.confirmedLikes[id] ??= wasLiked;
      showLike(state, id, !wasLiked);
    },
    removeMostLikedSeries(state, {payload}: PayloadAction<string>) {
      if (!state.removedMostLikedIds.includes(payload)) state.removedMostLikedIds.push(payload);
    },
    setHasSeenSaveTooltipOverlay(state) {
      state.hasSeenSaveTooltipOverlay = true;
    },
    setSaveTooltipVisible(state, {payload}: PayloadAction<{visible: boolean; withOverlay: boolean}>) {
      state.isSaveTooltipVisible = payload.visible;
      state.saveTooltipWithOverlay = payload.withOverlay;
    },
    addSaveTooltipDismissedSeries(state, {payload}: PayloadAction<string>) {
      if (!state.saveTooltipDismissedSeriesIds.includes(payload))
        state.saveTooltipDismissedSeriesIds.push(payload);
    },
    setHasSavedAfterTooltip: set('hasSavedAfterTooltip'),
    addWatchedEpisode(state, {payload}: PayloadAction<{seriesId: string; episodeId: string}>) {
      const watched = (state.watchedEpisodesMap[payload.seriesId] ??= []);
      if (watched.length < MAX_WATCHED_EPISODES && !watched.includes(payload.episodeId))
        watched.push(payload.episodeId);
    },
    setShouldShowMyListTabTooltip: set('shouldShowMyListTabTooltip'),
    setMyListTabTooltipRequestedAt: set('myListTabTooltipRequestedAt'),
    setHasSeenMyListTabTooltip: set('hasSeenMyListTabTooltip'),
  },
  extraReducers: builder =>
    builder
      // The next series makes its own invitation.
      .addCase(playerClosed, state => {
        state.isSaveTooltipVisible = false;
        state.saveTooltipWithOverlay = false;
      })
      .addCase(belongingsArrived, state => {
        state.totalCount = null;
      })
      .addCase(getSavedSeriesIdsRequest.pending, state => {
        state.savedSeriesFetching = true;
        state.newWishes = [];
      })
      .addCase(getSavedSeriesIdsRequest.fulfilled, (state, {payload}) => {
        const {data, isLoadMore, currentSize, totalCount, totalPages} = payload;
        const pageIds = data.map(({id}) => id);
        state.savedSeriesIds = isLoadMore ? [...without(state.savedSeriesIds, ...pageIds), ...data] : data;
        state.currentSize = isLoadMore ? state.currentSize + currentSize : currentSize;
        state.lastVisibleSeries = payload.lastVisible;
        if (totalCount !== undefined && totalPages !== undefined) {
          state.totalCount = totalCount;
          state.totalPages = totalPages;
        }
        if (currentSize < SAVED_PAGE_SIZE) state.totalCount = state.currentSize;
        for (const wish of state.newWishes.splice(0)) applyWish(state, wish);
      })
      // It lies beyond the pages read, and comes again with its own.
      .addCase(getSavedSeriesByIdRequest.fulfilled, (state, {payload}) => {
        if (payload && !state.savedSeriesIds.some(({id}) => id === payload.id))
          state.savedSeriesIds.push(payload);
      })
      .addCase(getLikedSeriesIdsRequest.fulfilled, (state, {payload}) => replaceLikes(state, payload.ids))

      // Without a network the answer may take hours.
      .addCase(actionSavedSeriesRequest.pending, (state, {meta: {arg, requestId}}) => {
        const {id, isDelete} = arg;
        const {before} = state.unconfirmed[id] ?? {
          before: state.savedSeriesIds.find(entry => entry.id === id),
        };
        state.unconfirmed[id] = {requestId, before};
        applyWish(state, {id, addedAt: new Date(clock.now()).toISOString(), isDelete});
        if (isDelete || !state.isSaveTooltipVisible) return;
        state.hasSavedAfterTooltip = true;
        state.isSaveTooltipVisible = false;
        state.saveTooltipWithOverlay = false;
      })
      .addCase(actionSavedSeriesRequest.rejected, (state, {meta: {arg, requestId}}) => {
        const {id} = arg;
        const wish = state.unconfirmed[id];
        if (wish?.requestId !== requestId) return;
        applyWish(state, {...(wish.before ?? {id, addedAt: ''}), isDelete: !wish.before});
        delete state.unconfirmed[id];
      })
      .addCase(actionSavedSeriesRequest.fulfilled, (state, {payload: {isDelete, ...entry}, meta}) => {
        const wish = state.unconfirmed[entry.id];
        if (wish && wish.requestId !== meta.requestId) wish.before = isDelete ? undefined : entry;
        else {
          delete state.unconfirmed[entry.id];
          applyWish(state, {...entry, isDelete});
        }
        if (!isDelete) state.hasEverAddedToMyList = true;
      })
      .addCase(batchDeleteSavedSeriesRequest.fulfilled, (state, {payload}) =>
        replaceSavedSeries(state, without(state.savedSeriesIds, ...payload.ids)),
      )
      .addCase(actionLikedSeriesRequest.fulfilled, (state, {payload: {id, isDelete}}) => {
        state.confirmedLikes[id] = !isDelete;
      })
      .addCase(actionLikedSeriesRequest.rejected, (state, {meta: {arg}}) => {
        // Unless the viewer has thought better of it meanwhile.
        if (isLiked(state, arg.id) !== arg.isDelete)
          showLike(state, arg.id, state.confirmedLikes[arg.id] ?? arg.isDelete);
      })

      .addCase(getMostLikedSeriesRequest.pending, state => {
        state.mostLikedSeriesFetching = true;
      })
      .addCase(getMostLikedSeriesRequest.fulfilled, (state, {payload}) => {
        state.mostLikedSeriesIds = payload.ids;
      })
      .addMatcher(isViewerGone, () => initialState)
      .addMatcher(getMostLikedSeriesRequest.settled, state => {
        state.mostLikedSeriesFetching = false;
      })
      // A dropped answer belongs to a viewer whose list is cleared already.
      .addMatcher(isAnyOf(getSavedSeriesIdsRequest.fulfilled, getSavedSeriesIdsRequest.rejected), state => {
        state.savedSeriesFetching = false;
      }),
});
