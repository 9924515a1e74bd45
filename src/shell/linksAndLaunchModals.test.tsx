import {createBottomTabNavigator} from '@react-navigation/bottom-tabs';
import {NavigationContainer} from '@react-navigation/native';
import {createNativeStackNavigator} from '@react-navigation/native-stack';
import {type UnknownAction} from '@reduxjs/toolkit';
import {act, render} from '@testing-library/react-native';

import {setConfigOverride} from '#/core/storage/configOverrides';
import {goHome} from '#/features/playback/exit/leavePlayer';
import {useDeepLinkPlayerRedirect} from '#/navigation/links/useDeepLinkPlayerRedirect';
import {useDeepLinkScreenRedirect} from '#/navigation/links/useDeepLinkScreenRedirect';
import {Navigation, navigationRef} from '#/navigation/Navigation';
import {openSeries} from '#/navigation/openSeries';
import {
  setAppLoadingDataFinished,
  setAppsflyerInit,
  setAvailableHomeTopTabs,
  setAvailableTabs,
  setCurrentTab,
  setIsNewSeriesQueueResolved,
  setIsSplashScreenHidden,
  setPendingPlayerRedirect,
  setPendingScreenRedirect,
  setRemoteConfigInit,
} from '#/state/app/appSlice';
import {selectorIsAside} from '#/state/app/layers';
import {closeModal, openModal} from '#/state/app/modalsSlice';
import {selectorAreStartupModalsResolved} from '#/state/app/startupModalManagerSelectors';
import {closeStartupModal} from '#/state/app/startupModalManagerSlice';
import {setOnboardingLanguageFinished} from '#/state/language/languageSlice';
import {selectorLogs} from '#/state/logs/logsSelectors';
import {setOnboardingFinished, setSessionCounter} from '#/state/profile/userSlice';
import {setCheatsEnabled} from '#/state/qa/cheatsSlice';
import {inStore} from '#tests/inStore';

import {buildStartupModals} from './startupModals/buildStartupModals';
import {runStartupModals} from './startupModals/runStartupModals';
import {createAppStore} from './store/createAppStore';

const Stack = createNativeStackNavigator();
const Tab = createBottomTabNavigator();
const Nothing = () => null;

function Tabs() {
  useDeepLinkPlayerRedirect();
  useDeepLinkScreenRedirect();
  return (
    <Tab.Navigator>
      <Tab.Screen name="HOME" component={Nothing} />
      <Tab.Screen name="MY_LIST" component={Nothing} />
      <Tab.Screen name="ME" component={Nothing} />
    </Tab.Navigator>
  );
}

const SeriesStack = () => (
  <Stack.Navigator>
    <Stack.Screen name="PLAYER" component={Nothing} />
    <Stack.Screen name="EXCLUSIVE_TEASER" component={Nothing} />
  </Stack.Navigator>
);

const settle = () => act(() => localServices.clock.advance(1));

async function start(...before: UnknownAction[]) {
  const {store} = createAppStore();
  await settle();
  for (const action of before) store.dispatch(action);
  store.dispatch(setAvailableTabs({exploreTabAvailable: true, screenAnimationEnabled: false}));
  store.dispatch(setAvailableHomeTopTabs({moviesTabAvailable: false, kelvoranTabAvailable: false}));
  store.dispatch(setOnboardingLanguageFinished(true));
  render(
    <NavigationContainer ref={navigationRef}>
      <Stack.Navigator>
        <Stack.Screen name="ROOT" component={Tabs} />
        <Stack.Screen name="ROOT_SERIES" component={SeriesStack} />
        <Stack.Screen name="SEARCH" component={Nothing} />
        <Stack.Screen name="TV_SIGN_IN" component={Nothing} />
      </Stack.Navigator>
    </NavigationContainer>,
    inStore(store),
  );
  await settle();
  return store;
}

const shownSections = () =>
  localServices.analytics
    .events()
    .filter(({name}) => name === 'section_shown')
    .map(({parameters}) => parameters.id);

afterEach(() => {
  localServices.analytics.clear();
  localServices.reset();
});

test.each([
  ['a tab', {screen: 'MY_LIST'}, 'MY_LIST', undefined],
  [
    'a modal with its code',
    {screen: 'TV_SIGN_IN', tvCode: '42'},
    'TV_SIGN_IN',
    {place: 'OneLinkScreenDeepLink', code: '42'},
  ],
  ['the screen that is shown', {screen: 'HOME'}, 'HOME', undefined],
  ['a tab that is switched off', {screen: 'EXPLORE'}, 'HOME', undefined],
  ['a top tab that is switched off', {screen: 'MOVIES'}, 'HOME', undefined],
  ['a route that needs parameters', {screen: 'WEB_VIEW_SCREEN'}, 'HOME', undefined],
  ['a route without a screen', {screen: 'SETTINGS'}, 'HOME', undefined],
  ['no screen at all', {screen: 'constructor'}, 'HOME', undefined],
])('a link to %s', async (_, redirect, routeName, params) => {
  const store = await start();
  act(() => void store.dispatch(setPendingScreenRedirect(redirect)));
  expect(Navigation.getCurrentRoute()).toMatchObject({name: routeName, ...(params && {params})});
  expect(shownSections()).toEqual(routeName === 'HOME' ? [] : [routeName]);
  expect(store.getState().App.pendingScreenRedirect).toBeNull();
});

test("a link's series waits until nothing covers the tabs, opens once, and back leads to the tabs", async () => {
  const store = await start();
  act(() => Navigation.navigate({routeName: 'SEARCH'}));
  const redirect = {videoId: 'clause_nine', place: 'link', deferred: false};
  act(() => void store.dispatch(setPendingPlayerRedirect(redirect)));
  expect(Navigation.getCurrentRouteName()).toBe('SEARCH');
  act(() => Navigation.goBack());
  expect(Navigation.getCurrentRoute()).toMatchObject({
    name: 'PLAYER',
    params: {series: {videoId: 'clause_nine'}, place: 'link', fromAttributionLink: true},
  });
  act(() => navigationRef.goBack());
  await settle();
  expect(Navigation.getCurrentRouteName()).toBe('HOME');
});

test.each([
  ['PLAYER', setPendingPlayerRedirect({videoId: 'clause_nine', place: 'link', deferred: false})],
  ['MY_LIST', setPendingScreenRedirect({screen: 'MY_LIST'})],
])('a link to %s that comes while the app is built anew opens after it', async (routeName, redirect) => {
  await start(redirect);
  expect(Navigation.getCurrentRouteName()).toBe(routeName);
});

test('of two links that had to wait, the later one counts', async () => {
  const store = await start();
  act(() => Navigation.navigate({routeName: 'SEARCH'}));
  act(() => {
    store.dispatch(setPendingPlayerRedirect({videoId: 'clause_nine', place: 'link', deferred: false}));
    store.dispatch(setPendingScreenRedirect({screen: 'MY_LIST'}));
  });
  act(() => Navigation.goBack());
  await settle();
  expect(Navigation.getCurrentRouteName()).toBe('MY_LIST');
  expect(navigationRef.getRootState()?.routes.map(({name}) => name)).toEqual(['ROOT']);
});

test('a caller may hand over the same parameters again', async () => {
  await start();
  const params = {screen: 'EXCLUSIVE_TEASER', params: {seriesId: 'clause_nine'}} as const;
  for (const _ of ['first', 'second']) {
    act(() => Navigation.navigate({routeName: 'ROOT_SERIES', params}));
    expect(Navigation.getCurrentRoute()).toMatchObject({name: 'EXCLUSIVE_TEASER', params: params.params});
    act(() => Navigation.goBack());
  }
});

test('the way to the tabs leads back to those that are there', async () => {
  await start();
  act(() => Navigation.navigate({routeName: 'SEARCH'}));
  act(() => Navigation.navigate({routeName: 'ROOT', params: {screen: 'MY_LIST'}}));
  expect(Navigation.getCurrentRouteName()).toBe('MY_LIST');
  expect(navigationRef.getRootState()?.routes.map(({name}) => name)).toEqual(['ROOT']);
});

test('a sheet that a link led past comes back over its own tab only', async () => {
  const store = await start();
  const goTo = (screen: 'HOME' | 'MY_LIST' | 'ME') =>
    act(() => Navigation.navigate({routeName: 'ROOT', params: {screen}}));
  const isAside = () => selectorIsAside('ContactUsModal')(store.getState());
  goTo('ME');
  act(() => void store.dispatch(openModal({name: 'ContactUsModal'})));
  act(() => void store.dispatch(setPendingScreenRedirect({screen: 'MY_LIST'})));
  const seen = (['HOME', 'MY_LIST', 'ME'] as const).map(tab => {
    goTo(tab);
    return isAside();
  });
  expect(seen).toEqual([true, true, false]);
});

test('Home after a series is the one that the viewer left', async () => {
  await start();
  const [tabs] = navigationRef.getRootState()!.routes;
  act(() => openSeries({series: {videoId: 'clause_nine'}, place: 'Home', section: 'Home'}));
  expect(Navigation.getCurrentRouteName()).toBe('PLAYER');
  act(() => goHome());
  expect(Navigation.getCurrentRouteName()).toBe('HOME');
  expect(navigationRef.getRootState()?.routes.map(({key}) => key)).toEqual([tabs!.key]);
});

test('launch modals without priorities keep their order, whichever feature brings them', () => {
  setConfigOverride('startup_modals_data', '{"modals":{"Engagement":null,"MoviePromotion":{}}}');
  const registered = (['Engagement', 'NewSeries', 'MoviePromotion'] as const).map(name => ({
    name,
    component: Nothing,
  }));
  expect(buildStartupModals(registered).modals.map(({name}) => name)).toEqual([
    'MoviePromotion',
    'Engagement',
  ]);
});

test('launch modals open one by one while the viewer rests on Home', async () => {
  const store = await start();
  const stayedHome = jest.fn((_: unknown, {hasLeftHome}: {hasLeftHome: boolean}) => !hasLeftHome);
  const modals = [
    {name: 'NewSeries', priority: 2, component: Nothing, conditions: {stayedHome}},
    {name: 'Engagement', priority: 1, component: Nothing},
    {name: 'ForYouIntro', priority: 3, component: Nothing, usesRelaxedReadiness: true},
  ] as const;
  const stop = runStartupModals(store, {modals: [...modals]});
  const getOpen = () => store.getState().StartupModalManager.currentlyOpen;
  const dispatchAll = async (...actions: Parameters<typeof store.dispatch>[0][]) => {
    act(() => actions.forEach(action => store.dispatch(action)));
    await settle();
  };

  await dispatchAll(
    setAppsflyerInit(true),
    setAppLoadingDataFinished(true),
    setRemoteConfigInit(true),
    setOnboardingLanguageFinished(true),
    setOnboardingFinished(true),
    setSessionCounter(1),
  );
  expect(getOpen()).toBeNull();
  // The recent series aren't there yet: only a relaxed one may open.
  await dispatchAll(setIsSplashScreenHidden(true));
  expect(getOpen()).toBe('ForYouIntro');
  await dispatchAll(setIsNewSeriesQueueResolved(true));
  expect(getOpen()).toBe('ForYouIntro');

  await dispatchAll(openModal({name: 'ContactUsModal'}), closeStartupModal({name: 'ForYouIntro'}));
  expect(getOpen()).toBeNull();
  await dispatchAll(closeModal('ContactUsModal'));
  expect(getOpen()).toBe('Engagement');

  act(() => Navigation.navigate({routeName: 'ROOT', params: {screen: 'MY_LIST'}}));
  await dispatchAll(setCurrentTab('My List'), closeStartupModal({name: 'Engagement'}));
  expect(getOpen()).toBeNull();
  act(() => Navigation.navigate({routeName: 'ROOT', params: {screen: 'HOME'}}));
  await dispatchAll(setCurrentTab('Home'));
  expect(getOpen()).toBeNull();
  expect(selectorAreStartupModalsResolved(store.getState())).toBe(true);

  await dispatchAll(setCheatsEnabled(true), openModal({name: 'ContactUsModal'}));
  expect(selectorLogs(store.getState())).toEqual([
    '[prompts] ForYouIntro was shown',
    '[prompts] Engagement was shown',
    '[prompts] NewSeries waits until stayedHome',
    '[prompts] In front of Home: ContactUsModal',
  ]);
  stop();
});
