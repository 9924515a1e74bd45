import {type UnknownAction} from '@reduxjs/toolkit';

import {type ExploreFeedItem} from '#/core/records/ExploreFeedItem';
import {replay} from '#/core/store/replay';
import {clearAttributionAiSeries} from '#/state/profile/accountActions';

import {type ExploreFeedRequest, getExploreFeedRequest} from './exploreRequests';
import {
  explorePersistence,
  exploreReducer,
  type ExploreState,
  setExploreActiveIndex,
  setExploreIsPaused,
  withdrawExploreSeries,
} from './exploreSlice';

const reduce = (...actions: UnknownAction[]) => replay(exploreReducer, ...actions);

const ids = ({items}: ExploreState) => items.map(({series}) => series.videoId).join('');

const ask = (request: ExploreFeedRequest, requestId: string) =>
  getExploreFeedRequest.pending(request, requestId);

function answer(request: ExploreFeedRequest, requestId: string, videoIds: string, isFeedOpen = true) {
  const items = [...videoIds].map(videoId => ({series: {videoId}}) as ExploreFeedItem);
  const result = {
    items,
    seriesIds: [...videoIds],
    hasMore: true,
    isLoadMore: Boolean(request.page),
    feedVariant: 'A',
    isFeedOpen,
  };
  return getExploreFeedRequest.fulfilled(result, request, requestId);
}

const feed = [ask({}, '1'), answer({}, '1', 'abcd')];

test('only the newest request fills the feed', () => {
  const more = {page: 1};
  expect(ids(reduce(...feed, ask(more, '2'), answer(more, '2', 'ef')))).toBe('abcdef');

  const swapped = reduce(
    ...feed,
    ask(more, '2'),
    ask({}, '3'),
    answer({}, '3', 'xy'),
    answer(more, '2', 'ef'),
  );
  expect(ids(swapped)).toBe('xy');
  expect(swapped).toMatchObject({batchId: 2, isLoadMore: false, firstPageFetch: 'idle'});

  const waiting = reduce(ask({}, '1'), ask({}, '2'), getExploreFeedRequest.rejected('late', {}, '1'));
  expect(waiting).toMatchObject({firstPageFetch: 'initial', error: null});
});

test('a feed made more personal keeps what was passed', () => {
  const request = {repersonalize: true};
  const state = reduce(...feed, setExploreActiveIndex(1), ask(request, '2'), answer(request, '2', 'bxa'));
  expect(ids(state)).toBe('abx');
  expect(state).toMatchObject({activeIndex: 1, batchId: 1, currentPage: 0});
});

test.each([
  ['keeps who came into the old feed meanwhile at their clip', true, 'abx'],
  ['begins anew where nobody is', false, 'bxa'],
])('a feed that nobody asked for %s', (_, isFeedOpen, left) => {
  const request = {isUnasked: true};
  const passed = [...feed, setExploreActiveIndex(1)];
  expect(ids(reduce(...passed, ask(request, '2'), answer(request, '2', 'bxa', isFeedOpen)))).toBe(left);
});

test('who signs in while the feed is open gets another one, and it plays', () => {
  const state = reduce(...feed, setExploreIsPaused(false), clearAttributionAiSeries());
  expect(state).toMatchObject({items: [], isExplorePaused: false});
});

test.each([
  ['passed and coming ones', ['a', 'd'], 'bc', 1],
  ['the one in view', ['c'], 'abd', 2],
  ['the last ones', ['c', 'd'], 'ab', 1],
  ['all', ['a', 'b', 'c', 'd'], '', 0],
])('withdrawn series leave the feed: %s', (_, withdrawn, left, activeIndex) => {
  const state = reduce(...feed, setExploreActiveIndex(2), withdrawExploreSeries(withdrawn));
  expect([ids(state), state.activeIndex]).toEqual([left, activeIndex]);
});

test('the next launch opens on the clip in view', () => {
  const kept = explorePersistence.trim?.(reduce(...feed, setExploreActiveIndex(2)));
  expect(kept && ids(kept)).toBe('cd');
  expect(kept?.activeIndex).toBe(0);
});
