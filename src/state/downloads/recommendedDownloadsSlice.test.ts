import {type UnknownAction} from '@reduxjs/toolkit';

import {type SeriesRecord} from '#/core/records/SeriesRecord';
import {replay} from '#/core/store/replay';

import {fetchRecommendedDownloadsRequest} from './recommendedDownloadsRequests';
import {recommendedDownloadsReducer} from './recommendedDownloadsSlice';

const reduce = (...actions: UnknownAction[]) => replay(recommendedDownloadsReducer, ...actions);

function page(from: number, count: number, excludedIds: string[] = []) {
  const data = Array.from({length: count}, (_, index) => {
    const id = `s${from + index}`;
    return {id, videoId: id, likes: 100 - from - index} as SeriesRecord;
  });
  const last = data.at(-1);
  const nextCursor = last ? {likes: last.likes ?? 0, id: last.id} : null;
  return fetchRecommendedDownloadsRequest.fulfilled({data, nextCursor, excludedIds, requestedPageSize: 6}, 6);
}

const four = [page(0, 6), page(6, 6), page(12, 6), page(18, 2 + 4)];

test('a full pool goes on right after the last series kept, and stops when it can take nothing in', () => {
  const full = reduce(page(0, 6), page(6, 6), page(12, 6), page(16, 6), page(22, 6));
  expect(full.pool).toHaveLength(24);
  expect(full).toMatchObject({cursor: {id: 's23'}, isExhausted: false});
  expect(recommendedDownloadsReducer(full, page(24, 6)).isExhausted).toBe(true);
});

test('series downloaded meanwhile make room', () => {
  const state = reduce(...four, page(24, 6, ['s0', 's1']));
  expect(state.pool.map(({id}) => id)).toEqual(Array.from({length: 24}, (_, index) => `s${index + 2}`));
  expect(state.isExhausted).toBe(false);
});

test('a short page ends the list', () => {
  expect(reduce(page(0, 5)).isExhausted).toBe(true);
});
