import {type UnknownAction} from '@reduxjs/toolkit';

import {type WatchHistoryEpisode, type WatchHistoryRecord} from '#/core/records/WatchHistoryEntry';
import {replay} from '#/core/store/replay';
import {type RootState} from '#/core/store/RootState';

import {
  actionWatchHistoryRequest,
  getWatchEpisodesHistoryRequest,
  getWatchHistoryRequest,
  getWatchSeriesHistoryByIdRequest,
  type ReadWatchHistoryEntry,
} from './watchHistoryRequests';
import {selectorIsWatchHistoryFullyLoaded} from './watchHistorySelectors';
import {watchedReducer} from './watchHistorySlice';

const record = (updatedAt: string, currentEpisode = 1): WatchHistoryRecord => ({
  updatedAt,
  currentEpisode,
  finished: false,
  isAlternative: false,
});

const entry = (id: string, updatedAt: string, currentEpisode = 1): ReadWatchHistoryEntry => ({
  id,
  ...record(updatedAt, currentEpisode),
});

const reduce = (...actions: UnknownAction[]) => replay(watchedReducer, ...actions);

function write(
  videoId: string,
  chapterId: string,
  series: WatchHistoryRecord,
  episode: Partial<WatchHistoryEpisode>,
  {isUpdate = false, finishedEpisodePosition}: {isUpdate?: boolean; finishedEpisodePosition?: number} = {},
) {
  const {currentEpisode} = series;
  const data = {
    videoId,
    chapterId,
    currentEpisode,
    time: 0,
    finished: false,
    updatedAt: series.updatedAt,
    ...episode,
  };
  return actionWatchHistoryRequest.pending({
    mainCollection: {collection: 'continueWatching', docId: 'user'},
    subCollection: {collection: 'series', docId: videoId, data: series},
    nestedCollection: {collection: 'episodes', docId: chapterId, data, isUpdate},
    finishedEpisodePosition,
  });
}

const page = (data: ReadWatchHistoryEntry[], isLoadMore = false) =>
  getWatchHistoryRequest.fulfilled(
    {data, lastVisible: null, isLoadMore, ...(isLoadMore ? {} : {totalCount: 40, totalPages: 2})},
    {userId: 'user'},
  );

test('progress written while a page was read is not put back by it', () => {
  const state = reduce(write('a', 'a5', record('2027-02', 5), {time: 30}), page([entry('a', '2027-01', 2)]));
  expect(state.byId.a).toMatchObject({currentEpisode: 5, episodes: [{chapterId: 'a5', time: 30}]});
});

test('a page that comes late leaves the place in the episode as it was read', () => {
  const episode = (chapterId: string, time: number, updatedAt: string) =>
    ({chapterId, videoId: 'a', time, updatedAt}) as WatchHistoryEpisode;
  const read = (...episodes: WatchHistoryEpisode[]) =>
    getWatchEpisodesHistoryRequest.fulfilled({videoId: 'a', episodes}, {userId: 'user', videoId: 'a'});
  const places = (...actions: UnknownAction[]) =>
    reduce(...actions).byId.a?.episodes?.map(({chapterId, time}) => `${chapterId} ${time}`);

  const before = [read(episode('a5', 30, '2027-02')), page([entry('a', '2027-02', 5)])];
  expect(places(...before)).toEqual(['a5 30']);
  expect(places(...before, page([entry('a', '2027-02', 5)], true))).toEqual(['a5 30']);
  // One device's clock was wrong: its episode counts as the newest for years.
  expect(places(...before, read(episode('a2', 9, '2031')))).toEqual(['a2 9', 'a5 30']);
  expect(places(...before, read(episode('a5', 12, '2027-01')))).toEqual(['a5 30']);
});

test('a refresh keeps what was written here and is not on its page', () => {
  const state = reduce(page([entry('a', '1')]), write('b', 'b1', record('2'), {}), page([entry('a', '1')]));
  expect(state.allIds).toEqual(['a']);
  expect(state.byId.b?.updatedAt).toBe('2');
});

test('what is watched while the first page is on its way stays on the list', () => {
  const state = reduce(
    getWatchHistoryRequest.pending({userId: 'user'}),
    write('new', 'n1', record('2'), {}),
    page([entry('a', '1')]),
  );
  expect(state.allIds).toEqual(['new', 'a']);
});

test('a series begun after a failed first page says nothing of those watched before', () => {
  const WatchHistory = reduce(
    getWatchHistoryRequest.rejected('unavailable', {userId: 'user'}),
    write('new', 'n1', record('2'), {}),
  );
  expect(selectorIsWatchHistoryFullyLoaded({WatchHistory} as RootState)).toBe(false);
});

test('writes of one series add up', () => {
  const state = reduce(
    page([entry('other', '0')]),
    write('a', 'a1', record('1', 1), {time: 10}, {finishedEpisodePosition: 1}),
    write('a', 'a3', record('2', 3), {time: 20}, {finishedEpisodePosition: 3}),
    write('a', 'a1', record('3', 1), {time: 15}, {isUpdate: true, finishedEpisodePosition: 0}),
  );
  expect(state.totalCount).toBe(41);
  expect(state.allIds).toEqual(['a', 'other']);
  expect(state.startedSeriesIds).toEqual(['a']);
  expect(state.byId.a).toMatchObject({
    finishedEpisodes: [1, 3],
    episodes: [
      {chapterId: 'a1', time: 15},
      {chapterId: 'a3', time: 20},
    ],
  });
});

test('a looked-up series fills a gap but never replaces what is known', () => {
  const lookUp = (found: ReadWatchHistoryEntry) =>
    getWatchSeriesHistoryByIdRequest.fulfilled(found, {userId: 'user', videoId: found.id});
  const state = reduce(
    lookUp(entry('a', '1', 7)),
    lookUp({...entry('a', '0', 2), finishedEpisodes: [2]}),
    getWatchSeriesHistoryByIdRequest.fulfilled(null, {userId: 'user', videoId: 'b'}),
  );
  expect(state.byId).toEqual({a: {...entry('a', '1', 7), finishedEpisodes: [2]}});
  expect(state.allIds).toEqual([]);
});
