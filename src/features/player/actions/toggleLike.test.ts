import {createAppStore} from '#/shell/store/createAppStore';
import {selectorIsSeriesLiked} from '#/state/library/savedSelectors';
import {clearAttributionAiSeries} from '#/state/profile/accountActions';
import {setUser} from '#/state/profile/userSlice';

import {toggleLike, writeLike} from './toggleLike';

const {appState, clock, documents} = localServices;
const reported: boolean[] = [];
const tap = (id: string, times = 1) => {
  for (let count = 0; count < times; count++) toggleLike(id, isLiked => reported.push(isLiked));
};

function start() {
  const {store} = createAppStore();
  store.dispatch(setUser({userId: 'viewer'}));
  return {store, isLiked: (id: string) => selectorIsSeriesLiked(store.getState(), id)};
}
async function settle() {
  await clock.advance(1_000);
  await new Promise(resolve => setImmediate(resolve));
  await clock.advance(1_000);
}

beforeEach(() => reported.splice(0));
afterEach(() => {
  appState.set('active');
  documents.failWrites(null);
});

test.each([
  ['like, unlike, like', 3, [true]],
  ['like, unlike', 2, []],
])('%s is written for what it comes to', async (name, taps, writes) => {
  const {isLiked} = start();
  tap(name, taps);
  await settle();
  expect(reported).toEqual(writes);
  expect(isLiked(name)).toBe(writes.length > 0);
});

test.each([
  ['series', writeLike],
  ['app', () => appState.set('background')],
])('who leaves the %s at once has liked all the same, and only once', async (name, leave) => {
  start();
  tap(name);
  leave(name);
  expect(reported).toEqual([true]);
  await settle();
  expect(reported).toEqual([true]);
});

test('a heart whose write failed is empty again', async () => {
  const {isLiked} = start();
  documents.failWrites('permission-denied');
  tap('failed');
  expect(isLiked('failed')).toBe(true);
  await settle();
  expect(isLiked('failed')).toBe(false);
});

test('who comes next neither sees nor gives a like', async () => {
  const {store, isLiked} = start();
  tap('one');
  store.dispatch(setUser({userId: 'next'}));
  store.dispatch(clearAttributionAiSeries());
  expect(isLiked('one')).toBe(false);
  await settle();
  expect(reported).toEqual([]);
  expect(await documents.list('users/next/likedSeries')).toHaveProperty('size', 0);
});
