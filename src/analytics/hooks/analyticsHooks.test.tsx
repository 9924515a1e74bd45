import {act, renderHook} from '@testing-library/react-native';

import {type UserRecord} from '#/core/records/UserDocument';
import {appStateControls} from '#/platform/appState/appState';
import {clockControls} from '#/platform/clock/clock';
import {screenshotsControls} from '#/platform/device/screenshots';
import {localAnalytics} from '#/platform/local/analytics/localAnalytics';
import {attributionControls} from '#/platform/local/attribution/localAttributionBridge';
import {remoteConfigControls} from '#/platform/local/remoteConfig/localRemoteConfig';
import {networkControls} from '#/platform/network/network';
import {createAppStore} from '#/shell/store/createAppStore';
import {
  setAppLoadingDataFinished,
  setAppsflyerInit,
  setIsCustomerIOAllowedToInit,
  setIsCustomerIOInit,
  setRemoteConfigInit,
} from '#/state/app/appSlice';
import {setOnboardingLanguageFinished} from '#/state/language/languageSlice';
import {selectorSessionCounter} from '#/state/profile/userSelectors';
import {setUser} from '#/state/profile/userSlice';
import {inStore} from '#tests/inStore';

import {initRemoteConfigWithDefaults} from '../remoteConfig/initRemoteConfigWithDefaults';
import {getMainScreenCacheKey} from '../remoteConfig/remoteConfigGetters';
import {useRemoteConfigListener} from './useRemoteConfigListener';
import {useScreenshotTracker} from './useScreenshotTracker';
import {useSessionCounter} from './useSessionCounter';
import {useVideoWatchTracking} from './useVideoWatchTracking';

const {store} = createAppStore();
const logged = (name: string) => localAnalytics.events().filter(event => event.name === name);

beforeEach(() => {
  localAnalytics.clear();
  store.dispatch(setUser({userId: 'A'} as UserRecord));
});
afterEach(() => appStateControls.reset());

test('counts a session when the app has started and after more than five minutes away', async () => {
  renderHook(useSessionCounter, inStore(store));
  expect(selectorSessionCounter(store.getState())).toBe(0);
  act(() => {
    store.dispatch(setIsCustomerIOAllowedToInit(true));
    store.dispatch(setAppsflyerInit(true));
    store.dispatch(setAppLoadingDataFinished(true));
    store.dispatch(setOnboardingLanguageFinished(true));
    store.dispatch(setRemoteConfigInit(true));
  });
  const sessions = (sink: 'app' | 'messaging' = 'app') =>
    localAnalytics.events(sink).map(({parameters}) => parameters.local_session_number);
  expect(sessions()).toEqual(['1']);
  // Its client still has to start.
  expect(sessions('messaging')).toEqual([]);
  act(() => void store.dispatch(setIsCustomerIOInit(true)));

  for (const awayFor of [299_000, 301_000, 1_800_000]) {
    act(() => appStateControls.set('background'));
    await clockControls.advance(awayFor);
    await act(async () => appStateControls.set('active'));
  }
  expect([sessions(), sessions('messaging')]).toEqual([
    ['1', '2', '3'],
    ['1', '2', '3'],
  ]);
  expect(store.getState().App.aiRecsSession).toBe(2);
  expect(attributionControls.events().map(({name}) => name)).toEqual([
    'app_opened',
    'app_install',
    'app_opened',
    'app_opened',
  ]);
});

test('a live update of configuration reloads what depends on it, with the new values in force', async () => {
  const started: string[] = [];
  const request = (name: string) => (argument: unknown) => () =>
    void started.push([name, JSON.stringify(argument)].filter(Boolean).join(' '));
  const requests = {
    getMainScreen: request('home'),
    getNewSeries: request('new'),
    getNewSeriesIds: request('new ids'),
    getWeeklyTopChartSeries: request('chart'),
    getSavedSeriesIds: request('saved'),
    getWatchHistory: request('history'),
    getPhKeys: request('links'),
    getAllTags: request('tags'),
    getKelvoranChannelSeries: request('channel'),
  };
  renderHook(() => useRemoteConfigListener(requests), inStore(store));
  const home = (id: string) => [`home "${id}"`, 'new {"language":"en"}', 'new ids', 'chart'];
  const publish = async (values: Record<string, unknown>) => {
    started.length = 0;
    await act(async () => remoteConfigControls.update(values));
    return started;
  };

  expect(await publish({home_screen_id: {en: 'en_spring'}, remove_content_data: ['x']})).toEqual(
    home('en_spring'),
  );
  expect(await publish({remove_content_data: ['y']})).toEqual([
    ...home('en_spring'),
    'saved {"userId":"A"}',
    'history {"userId":"A"}',
    'channel',
  ]);
  expect(await publish({main_screen_cache_key: '2'})).toEqual(home('en_spring'));
  expect(getMainScreenCacheKey()).toBe('2');
  expect(await publish({enable_movies: true})).toEqual([]);
  const experiment = {name: 'live', variation_id: 'b', start_date: '2026-01-01'};
  expect(await publish({enable_ab_live: experiment})).toEqual([]);
  expect(logged('experiment_assigned').map(({parameters}) => parameters.experiment_key)).toContain('live');

  // A first start without a network goes on with the defaults until the server can be asked.
  remoteConfigControls.forgetInstall();
  networkControls.setOnline(false);
  await initRemoteConfigWithDefaults();
  started.length = 0;
  networkControls.setOnline(true);
  await act(() => clockControls.advance(2_000));
  expect(started).toEqual([
    ...home('en_spring'),
    'saved {"userId":"A"}',
    'history {"userId":"A"}',
    'channel',
    'links {}',
    'tags',
  ]);
});

test('logs the milestones of an episode once, and the last one when it is left near its end', () => {
  const options = (progressBar: number, chapterId = 'one', isInViewport = true) => ({
    progressBar,
    videoDuration: 200,
    series: {name: 'Series', tags: []},
    video: {chapterId, position: 4},
    isInViewport,
    genreForTracking: '',
    subGenreForTracking: '',
  });
  const {rerender} = renderHook(useVideoWatchTracking, {...inStore(store), initialProps: options(120)});
  const percents = () => logged('video_watch').map(({parameters}) => parameters.video_percent);
  expect(percents()).toEqual([0, 25, 50]);
  rerender(options(188, 'one', false));
  expect(percents()).toEqual([0, 25, 50]);
  rerender(options(190, 'one', false));
  rerender(options(199, 'one'));
  expect(percents()).toEqual([0, 25, 50, 100, 75]);
  rerender(options(0, 'two'));
  expect(percents()).toEqual([0, 25, 50, 100, 75, 0]);
});

test('a quick series of screenshots counts once, and only where it matters', async () => {
  let route = {name: 'HOME'};
  renderHook(() => useScreenshotTracker(() => route), inStore(store));
  for (const pause of [200, 150, 1_000]) {
    screenshotsControls.take();
    await clockControls.advance(pause);
  }
  expect(logged('screenshot_made').map(({parameters}) => parameters)).toEqual([
    {place: 'Home'},
    {place: 'Home'},
  ]);
  route = {name: 'EXPLORE'};
  screenshotsControls.take();
  expect(logged('screenshot_made')).toHaveLength(2);
});
