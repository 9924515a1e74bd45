import {createSlice} from '@reduxjs/toolkit';

import {type LikesCursor} from '#/core/records/LikesPagedSeries';
import {type SeriesRecord} from '#/core/records/SeriesRecord';
import {type SlicePersistence} from '#/core/store/SlicePersistence';
import {languageChanged} from '#/state/language/languageActions';

import {fetchRecommendedDownloadsRequest} from './recommendedDownloadsRequests';

type RecommendedDownloadsState = {
  /** Candidates, most liked first. */
  pool: SeriesRecord[];
  cursor: LikesCursor | null;
  isFetching: boolean;
  /** No further page is worth asking for. */
  isExhausted: boolean;
};

declare module '#/core/store/RootState' {
  interface RootState {
    RecommendedDownloads: RecommendedDownloadsState;
  }
}

const MAX_POOL_SIZE = 24;

const initialState: RecommendedDownloadsState = {
  pool: [],
  cursor: null,
  isFetching: false,
  isExhausted: false,
};

export const recommendedDownloadsPersistence: SlicePersistence<RecommendedDownloadsState> = {
  fields: {
    pool: 'cache',
    cursor: 'cache',
    isFetching: 'transient',
    isExhausted: 'transient',
  },
};

function mergePoolDedupedByVideoId(pool: readonly SeriesRecord[], page: readonly SeriesRecord[]) {
  const byVideoId = new Map(pool.map(series => [series.videoId, series]));
  for (const series of page) if (!byVideoId.has(series.videoId)) byVideoId.set(series.videoId, series);
  return [...byVideoId.values()];
}

export const {name: recommendedDownloadsName, reducer: recommendedDownloadsReducer} = createSlice({
  name: 'RecommendedDownloads',
  initialState,
  reducers: {},
  extraReducers: builder =>
    builder
      .addCase(languageChanged, () => initialState)
      .addCase(fetchRecommendedDownloadsRequest.pending, state => {
        state.isFetching = true;
      })
      .addCase(fetchRecommendedDownloadsRequest.fulfilled, (state, {payload}) => {
        const {data, nextCursor, requestedPageSize} = payload;
        const excludedIds = new Set(payload.excludedIds);
        const merged = mergePoolDedupedByVideoId(state.pool, data).filter(
          ({videoId, id}) => !excludedIds.has(videoId) && !excludedIds.has(id),
        );
        const pool = merged.slice(0, MAX_POOL_SIZE);
        const last = pool.at(-1);
        // A full pool that takes nothing in would be offered the same page for ever.
        const isStuck = merged.length > MAX_POOL_SIZE && last?.id === state.pool.at(-1)?.id;
        state.pool = pool;
        if (last && merged.length > MAX_POOL_SIZE) state.cursor = {likes: last.likes ?? 0, id: last.id};
        else state.cursor = nextCursor ?? state.cursor;
        state.isExhausted = data.length < requestedPageSize || isStuck;
      })
      .addCase(fetchRecommendedDownloadsRequest.rejected, state => {
        state.isExhausted = true;
      })
      .addMatcher(fetchRecommendedDownloadsRequest.settled, state => {
        state.isFetching = false;
      }),
});
