import {clockControls} from '#/platform/clock/clock';
import {authService} from '#/platform/services';
import {createAppStore} from '#/shell/store/createAppStore';
import {getExploreFeedRequest} from '#/state/discovery/exploreRequests';
import {selectorExploreForYouEnabled, selectorExploreIsPaused} from '#/state/discovery/exploreSelectors';
import {setExploreIsPaused} from '#/state/discovery/exploreSlice';

import {toggleForYou} from './forYouToggle';

const {http} = localServices;
const requests = () => http.requests().filter(({path}) => path === 'getExploreFeed');

async function open() {
  await authService.signInAnonymously();
  const {store} = createAppStore();
  store.dispatch(setExploreIsPaused(false));
  const before = requests().length;
  return {
    store,
    count: () => requests().length - before,
    isPaused: () => selectorExploreIsPaused(store.getState()),
  };
}

test('two quick taps change nothing, three ask once', async () => {
  const {store, count, isPaused} = await open();
  toggleForYou();
  await clockControls.advance(300);
  toggleForYou();
  expect(isPaused()).toBe(true);
  await clockControls.advance(400);
  expect([count(), isPaused(), selectorExploreForYouEnabled(store.getState())]).toEqual([0, false, true]);

  for (let tap = 0; tap < 3; tap++) toggleForYou();
  await clockControls.advance(500);
  expect([count(), selectorExploreForYouEnabled(store.getState())]).toEqual([1, false]);
});

test('a change waits for the feed that is on its way, and one that fails lets the old feed go on', async () => {
  const {store, count, isPaused} = await open();
  store.dispatch(getExploreFeedRequest.pending({}, 'running'));
  http.fail('getExploreFeed', 503);
  toggleForYou();
  await clockControls.advance(2_000);
  expect([count(), isPaused()]).toEqual([0, true]);
  store.dispatch(getExploreFeedRequest.rejected('late', {}, 'running'));
  await clockControls.advance(500);
  expect([count(), isPaused()]).toEqual([1, false]);
});
