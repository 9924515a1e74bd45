import {act, renderHook} from '@testing-library/react-native';

import {initRemoteConfigWithDefaults} from '#/analytics/remoteConfig/initRemoteConfigWithDefaults';
import {createUser} from '#/features/identity/account/userDocument';
import {useSetAvailableTabs} from '#/navigation/useSetAvailableTabs';
import {authService} from '#/platform/services';
import {selectorIsAllServicesInitialized} from '#/state/app/appSelectors';
import {
  setAllAppStartPermissionsRequested,
  setAppsflyerInit,
  setIsNetworkAvailable,
  setRemoteConfigInit,
} from '#/state/app/appSlice';
import {setOnboardingLanguageFinished} from '#/state/language/languageSlice';
import {setUser} from '#/state/profile/userSlice';
import {inStore} from '#tests/inStore';

import {createAppStore} from '../store/createAppStore';
import {forceStart} from './forceStart';
import {useAppStartRequests} from './useAppStartRequests';
import {useConfigurationReport} from './useConfigurationReport';
import {useSplashScreenAnalytics} from './useSplashScreenAnalytics';

const advance = (milliseconds: number) => act(() => localServices.clock.advance(milliseconds));

async function mount(useBehaviour: () => void) {
  const {store} = createAppStore();
  await advance(1);
  renderHook(useBehaviour, inStore(store));
  return store;
}

const eventsOf = (name: string) =>
  localServices.analytics
    .events()
    .filter(event => event.name === name)
    .map(({parameters}) => parameters);

afterEach(() => {
  localServices.analytics.clear();
  localServices.reset();
});

test('ten seconds after the last change the watchdog names what is missing and starts the app', async () => {
  const store = await mount(() => useSplashScreenAnalytics(true));
  await advance(9_000);
  act(() => void store.dispatch(setAppsflyerInit(true)));
  await advance(9_000);
  act(() => void store.dispatch(setOnboardingLanguageFinished(true)));
  await advance(9_000);
  expect(selectorIsAllServicesInitialized(store.getState())).toBe(false);
  await advance(1_000);
  expect(selectorIsAllServicesInitialized(store.getState())).toBe(true);
  expect(eventsOf('open_app_failed')).toEqual([
    {
      blocking_flags: 'isAppLoadingDataFinished,isRemoteConfigInit',
      duration_seconds: 10,
      user_id: 'unknown',
    },
  ]);
});

test('without a network the app starts at once, in the language of the device', async () => {
  const store = await mount(() => useSplashScreenAnalytics(true));
  act(() => void store.dispatch(setIsNetworkAvailable(false)));
  expect(selectorIsAllServicesInitialized(store.getState())).toBe(true);
  expect(eventsOf('open_app_failed')).toEqual([]);
});

test('a start that went on without the configuration gets its tabs as soon as it comes, and reports it', async () => {
  const store = await mount(() => {
    useSetAvailableTabs();
    useConfigurationReport();
  });
  const getVariant = () => localServices.analytics.userProperties().post_play_variant;
  localServices.network.setOnline(false);
  await initRemoteConfigWithDefaults();
  act(() => {
    store.dispatch(setUser({userId: 'u'}));
    store.dispatch(setAllAppStartPermissionsRequested(true));
    store.dispatch(setRemoteConfigInit(true));
    forceStart();
  });
  expect([store.getState().App.availableTabs?.exploreTabAvailable, getVariant()]).toEqual([false, 'A']);
  localServices.network.setOnline(true);
  await advance(2_000);
  expect([store.getState().App.availableTabs?.exploreTabAvailable, getVariant()]).toEqual([true, 'D']);
});

test('a first start without a network reports its configuration once there is a viewer, and once', async () => {
  const {network, remoteConfig} = localServices;
  remoteConfig.forgetInstall();
  network.setOnline(false);
  const store = await mount(useConfigurationReport);
  await initRemoteConfigWithDefaults();
  act(() => {
    store.dispatch(setAllAppStartPermissionsRequested(true));
    forceStart();
  });
  network.setOnline(true);
  await advance(2_000);
  expect(eventsOf('app_config_set')).toEqual([]);
  act(() => void store.dispatch(setUser({userId: 'u'})));
  const reported = eventsOf('app_config_set').map(({id}) => id);
  expect(reported).toContain('post_play_variant');
  expect(new Set(reported).size).toBe(reported.length);
});

test('the start-up loads settle although one fails; a deleted account ends the session', async () => {
  const store = await mount(useAppStartRequests);
  const {uid: userId} = await authService.signInAnonymously();
  localServices.http.fail('serverTime', 503);
  await act(() =>
    store.dispatch(createUser({userId, displayName: null, email: null, isAnonymousCreate: true})),
  );
  await advance(100);
  expect(store.getState().App.isAppLoadingDataFinished).toBe(false);
  act(() => void store.dispatch(setRemoteConfigInit(true)));
  await advance(1_000);
  expect(store.getState().App).toMatchObject({isAppLoadingDataFinished: true, isReqComplete: true});

  await act(() => localServices.documents.set(`users/${userId}`, {userId, displayName: 'Ada'}));
  await advance(1_000);
  expect(store.getState().User.user?.displayName).toBe('Ada');

  const restart = jest.fn();
  const stop = localServices.deviceEvents.subscribe('rerenderApp', restart);
  await act(() => localServices.documents.set(`users/${userId}`, null));
  await advance(1_000);
  expect(store.getState().User.user).toBeNull();
  expect(restart).toHaveBeenCalledTimes(1);
  stop();
});
