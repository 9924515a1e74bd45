import {createAppStore} from '#/shell/store/createAppStore';
import {selectorSavedSeriesIds, selectorSavedSeriesTotalCount} from '#/state/library/savedSelectors';
import {setUser} from '#/state/profile/userSlice';

import {getSavedSeriesIds} from '../getSavedSeriesIds';
import {removeFromMyList} from './removeFromMyList';

const {documents, network} = localServices;
const ROSA = {userId: 'rosa'};
const SAVED = 'users/rosa/savedSeries';

afterEach(() => {
  documents.failWrites(null);
  network.reset();
});

async function open() {
  const {store} = createAppStore();
  store.dispatch(setUser(ROSA));
  await store.dispatch(getSavedSeriesIds(ROSA));
  const listed = () => selectorSavedSeriesIds(store.getState()).map(({id}) => id);
  const count = () => selectorSavedSeriesTotalCount(store.getState());
  return {store, listed, count, first: listed().slice(0, 2)};
}

test('what the server refuses to remove stays on the list', async () => {
  const {store, listed, count, first} = await open();
  documents.failWrites('permission-denied', SAVED);
  expect(await store.dispatch(removeFromMyList(first))).toBe(false);
  expect(listed().slice(0, 2)).toEqual(first);
  expect(count()).toBe(16);
});

test('offline the series leave the list at once, and the server when the network is back', async () => {
  const {store, listed, count, first} = await open();
  network.setOnline(false);
  expect(await store.dispatch(removeFromMyList(first))).toBe(true);
  expect(listed()).not.toContain(first[0]);
  expect(count()).toBe(14);

  network.setOnline(true);
  const isGone = async () => !(await documents.get(`${SAVED}/${first[0]}`));
  while (!(await isGone())) await new Promise(resolve => setImmediate(resolve));
});
