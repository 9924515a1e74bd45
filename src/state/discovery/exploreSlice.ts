import {createSlice, type PayloadAction} from '@reduxjs/toolkit';

import {type ExploreFeedItem} from '#/core/records/ExploreFeedItem';
import {fieldSetters} from '#/core/store/fieldSetters';
import {type SlicePersistence} from '#/core/store/SlicePersistence';
import {isViewerGone} from '#/state/profile/accountActions';

import {getExploreFeedRequest} from './exploreRequests';

/**
 * "initial" loads into an empty feed and shows the full loader, "pull" shows the refresh indicator, "silent"
 * nothing.
 */
type FirstPageFetch = 'idle' | 'initial' | 'pull' | 'silent';

export type ExploreState = {
  items: ExploreFeedItem[];
  seriesIds: string[];
  lastPageSeriesIds: string[];
  activeIndex: number;
  hasMore: boolean;
  currentPage: number;
  firstPageFetch: FirstPageFetch;
  isLoadMore: boolean;
  error: string | null;
  /** The newest request: the answers of earlier ones come too late. */
  requestId: string | null;
  /** Grows when the whole feed is replaced. */
  batchId: number;
  isExplorePaused: boolean;
  /** The pause belongs to a change of the feed and shows no overlay. */
  isPausedByFeedSwap: boolean;
  /** The feed waits for its first picture. */
  isCheckingFirstPlaybackTime: boolean;
  isForYouEnabled: boolean;
  feedVariant: string;
  /** The feed, or what is left of it, was chosen in this run of the app. */
  isFresh: boolean;
};

declare module '#/core/store/RootState' {
  interface RootState {
    Explore: ExploreState;
  }
}

const initialState: ExploreState = {
  items: [],
  seriesIds: [],
  lastPageSeriesIds: [],
  activeIndex: 0,
  hasMore: false,
  currentPage: 0,
  firstPageFetch: 'idle',
  isLoadMore: false,
  error: null,
  requestId: null,
  batchId: 0,
  isExplorePaused: true,
  isPausedByFeedSwap: false,
  isCheckingFirstPlaybackTime: true,
  isForYouEnabled: true,
  feedVariant: 'A',
  isFresh: false,
};

/** Enough to open on until the new feed has come. */
const KEPT_ITEMS = 10;

const getSeriesIds = (items: readonly ExploreFeedItem[]) => items.map(({series}) => series.videoId);

export const explorePersistence: SlicePersistence<ExploreState> = {
  fields: {
    items: 'cache',
    seriesIds: 'cache',
    lastPageSeriesIds: 'cache',
    activeIndex: 'cache',
    hasMore: 'transient',
    currentPage: 'transient',
    firstPageFetch: 'transient',
    isLoadMore: 'transient',
    error: 'transient',
    requestId: 'transient',
    batchId: 'transient',
    isExplorePaused: 'transient',
    isPausedByFeedSwap: 'transient',
    isCheckingFirstPlaybackTime: 'transient',
    isForYouEnabled: 'kept',
    feedVariant: 'kept',
    isFresh: 'transient',
  },
  trim(state) {
    const items = state.items.slice(state.activeIndex, state.activeIndex + KEPT_ITEMS);
    return {...state, items, seriesIds: getSeriesIds(items), activeIndex: 0};
  },
};

const set = fieldSetters<ExploreState>();

export const {
  name: exploreName,
  reducer: exploreReducer,
  actions: {
    setExploreActiveIndex,
    setExploreIsPaused,
    pauseExploreForFeedSwap,
    setExploreIsCheckingFirstPlaybackTime,
    setExploreForYouEnabled,
    withdrawExploreSeries,
    clearExplore,
  },
} = createSlice({
  name: 'Explore',
  initialState,
  reducers: {
    setExploreActiveIndex: set('activeIndex'),
    setExploreIsPaused(state, {payload}: PayloadAction<boolean>) {
      state.isExplorePaused = payload;
      if (!payload) state.isPausedByFeedSwap = false;
    },
    pauseExploreForFeedSwap(state) {
      state.isExplorePaused = true;
      state.isPausedByFeedSwap = true;
    },
    setExploreIsCheckingFirstPlaybackTime: set('isCheckingFirstPlaybackTime'),
    setExploreForYouEnabled: set('isForYouEnabled'),
    /** The clip in view stays in view, or the one after it takes its place. */
    withdrawExploreSeries(state, {payload}: PayloadAction<readonly string[]>) {
      const isOffered = ({series}: ExploreFeedItem) => !payload.includes(series.videoId);
      if (state.items.every(isOffered)) return;
      const passed = state.items.slice(0, state.activeIndex).filter(isOffered).length;
      state.items = state.items.filter(isOffered);
      state.activeIndex = Math.max(0, Math.min(passed, state.items.length - 1));
    },
    clearExplore: () => initialState,
  },
  extraReducers: builder =>
    builder
      .addCase(getExploreFeedRequest.pending, (state, {meta: {arg, requestId}}) => {
        const isFirstPage = !arg.page;
        state.requestId = requestId;
        state.isLoadMore = !isFirstPage;
        state.error = null;
        if (!isFirstPage) return;
        if (state.items.length === 0) state.firstPageFetch = 'initial';
        else state.firstPageFetch = arg.isPullToRefresh ? 'pull' : 'silent';
      })
      .addCase(getExploreFeedRequest.fulfilled, (state, {payload, meta: {arg, requestId}}) => {
        if (requestId !== state.requestId) return;
        // Who watches what is left of the last feed is not to be interrupted.
        const isInTheWay = arg.isUnasked && payload.isFeedOpen && state.items.length > 0;
        if (payload.isLoadMore) {
          state.items.push(...payload.items);
          state.seriesIds.push(...payload.seriesIds);
        } else if (arg.repersonalize || isInTheWay) {
          const passed = state.items.slice(0, state.activeIndex + 1);
          const passedIds = new Set(getSeriesIds(passed));
          state.items = [...passed, ...payload.items.filter(({series}) => !passedIds.has(series.videoId))];
          state.seriesIds = getSeriesIds(state.items);
        } else {
          state.items = payload.items;
          state.seriesIds = payload.seriesIds;
          state.activeIndex = 0;
          state.batchId += 1;
        }
        state.isFresh = true;
        state.feedVariant = payload.feedVariant;
        state.lastPageSeriesIds = payload.seriesIds;
        state.hasMore = payload.hasMore ?? false;
        state.currentPage = arg.page ?? 0;
      })
      .addCase(getExploreFeedRequest.rejected, (state, {payload, meta}) => {
        if (meta.requestId === state.requestId) state.error = payload || 'Unknown error';
      })
      // Whoever comes next may be looking already.
      .addMatcher(isViewerGone, ({isExplorePaused}) => ({...initialState, isExplorePaused}))
      .addMatcher(getExploreFeedRequest.settled, (state, {meta}) => {
        if (meta.requestId !== state.requestId) return;
        state.firstPageFetch = 'idle';
        state.isLoadMore = false;
      }),
});
