import {createAppStore} from '#/shell/store/createAppStore';
import {selectorIsSeriesLiked} from '#/state/library/savedSelectors';
import {setUser} from '#/state/profile/userSlice';

import {likeDrafts} from './likeDrafts';

const {appState, clock, documents} = localServices;
const reported: boolean[] = [];
const tap = (id: string, ...taps: boolean[]) =>
  taps.forEach(isLiked => likeDrafts.set(id, isLiked, state => reported.push(state)));

function start() {
  const {store} = createAppStore();
  store.dispatch(setUser({userId: 'viewer'}));
  return (id: string) => selectorIsSeriesLiked(store.getState(), id);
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
  ['like, unlike, like', [true, false, true], [true]],
  ['like, unlike', [true, false], []],
])('%s is written for what it comes to', async (name, taps, writes) => {
  const isLiked = start();
  tap(name, ...taps);
  await settle();
  expect(reported).toEqual(writes);
  expect(isLiked(name)).toBe(writes.length > 0);
  expect(likeDrafts.get(name)).toBeUndefined();
});

test.each([
  ['series', (id: string) => void likeDrafts.write(id)],
  ['app', () => appState.set('background')],
])('who leaves the %s at once has liked all the same, and only once', async (name, leave) => {
  start();
  tap(name, true);
  leave(name);
  expect(reported).toEqual([true]);
  await settle();
  expect(reported).toEqual([true]);
});

test('a heart whose write failed is empty again', async () => {
  const isLiked = start();
  documents.failWrites('permission-denied');
  tap('failed', true);
  expect(likeDrafts.get('failed')).toBe(true);
  await settle();
  expect(likeDrafts.get('failed') ?? isLiked('failed')).toBe(false);
});
