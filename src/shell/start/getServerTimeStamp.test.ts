import {getServerClockNow, isServerClockAnchored} from '#/core/clock/serverClock';
import {ONE_HOUR_IN_MS, ONE_MINUTE_IN_MS, ONE_SECOND_IN_MS} from '#/core/constants/time';
import {clock} from '#/platform/clock/clock';
import {setChosenLocalTime, setInitialLocalTime, setUseServerTime} from '#/state/qa/cheatsSlice';
import {selectorServerTimeFetchedAt, selectorServerTimeStamp} from '#/state/rewards/rewardsSelectors';

import {createAppStore} from '../store/createAppStore';
import {getServerTimeStamp} from './getServerTimeStamp';

const {http, analytics, clock: time} = localServices;

const launch = () => createAppStore().store;
type Store = ReturnType<typeof launch>;

const timeSource = () => analytics.userProperties().server_time_type;
/** How far the app's time is ahead of the device's, in whole seconds. */
const ahead = (store: Store) => {
  const state = store.getState();
  const now = getServerClockNow(selectorServerTimeStamp(state), selectorServerTimeFetchedAt(state));
  // Never the -0 that a millisecond between the two readings gives.
  return Math.round((now - clock.now()) / ONE_SECOND_IN_MS) || 0;
};

afterEach(() => {
  http.reset();
  localServices.reset();
});

test("the app follows the server's time, whatever the viewer does to the device's", async () => {
  const store = launch();
  await store.dispatch(getServerTimeStamp({}));
  expect(ahead(store)).toBe(90);
  expect(timeSource()).toBe('server_time');

  time.set(clock.now() + ONE_HOUR_IN_MS);
  expect(ahead(store)).toBe(90 - 3600);
});

test('a tester can put the app on another time', async () => {
  const store = launch();
  store.dispatch(setUseServerTime(false));
  await store.dispatch(getServerTimeStamp({}));
  expect([ahead(store), timeSource()]).toEqual([0, 'local_time']);

  store.dispatch(setInitialLocalTime(clock.now() - 10 * ONE_MINUTE_IN_MS));
  store.dispatch(setChosenLocalTime(clock.now() + 50 * ONE_MINUTE_IN_MS));
  await store.dispatch(getServerTimeStamp({}));
  expect([ahead(store), timeSource()]).toEqual([3600, 'chosen_local_time']);
});

test.each([500, 'offline', 'timeout'] as const)('%s costs nothing of what is known', async failure => {
  const {store, saveNow} = createAppStore();
  const ask = async (running: Store) => {
    const request = running.dispatch(getServerTimeStamp({}));
    await time.advance(10 * ONE_SECOND_IN_MS);
    await request;
  };
  http.fail('serverTime', failure, 9);
  await ask(store);
  expect([ahead(store), timeSource()]).toEqual([0, 'local_time_failed']);
  expect(analytics.events().map(({name}) => name)).toContain('get_server_time_failed');

  http.reset();
  await store.dispatch(getServerTimeStamp({}));
  saveNow();
  http.fail('serverTime', failure, 9);
  for (const running of [store, launch()]) {
    await ask(running);
    expect(isServerClockAnchored()).toBe(false);
    expect(ahead(running)).toBe(90);
  }
});

test('lists that are read on the way back after a night go by the new day', async () => {
  const store = launch();
  await store.dispatch(getServerTimeStamp({}));
  time.set(clock.now() + 10 * ONE_HOUR_IN_MS);
  void store.dispatch(getServerTimeStamp({}));
  expect(selectorServerTimeStamp(store.getState())! - clock.now()).toBeGreaterThan(80 * ONE_SECOND_IN_MS);
});
