import {NavigationContainer} from '@react-navigation/native';
import {createNativeStackNavigator} from '@react-navigation/native-stack';
import {act, render} from '@testing-library/react-native';

import {setConfigOverride} from '#/core/storage/configOverrides';
import {Navigation, navigationRef} from '#/navigation/Navigation';
import {createAppStore} from '#/shell/store/createAppStore';
import {
  setAppLoadingDataFinished,
  setAppsflyerInit,
  setCurrentTab,
  setHasStartedPlaybackThisSession,
  setIsEngagementModalVisible,
  setIsSplashScreenHidden,
  setPqFormPendingCrm,
  setRemoteConfigInit,
} from '#/state/app/appSlice';
import {EStartupModal} from '#/state/app/EStartupModal';
import {setAsideForLink} from '#/state/app/layers';
import {closeModal} from '#/state/app/modalsSlice';
import {selectorCurrentlyOpenStartupModal} from '#/state/app/startupModalManagerSelectors';
import {openStartupModal} from '#/state/app/startupModalManagerSlice';
import {setOnboardingLanguageFinished} from '#/state/language/languageSlice';
import {
  setOnboardingFinished,
  setPqFormAnswered,
  setSessionCounter,
  setUser,
} from '#/state/profile/userSlice';
import {inStore} from '#tests/inStore';

import {usePqFormTriggers} from './usePqFormTriggers';

const FORM = 'PqSatisfactionModal';
const Stack = createNativeStackNavigator();
const Nothing = () => null;

function Triggers() {
  usePqFormTriggers();
  return null;
}

const {clock} = localServices;

function start({session = 2, user = {}} = {}) {
  const {store} = createAppStore();
  const dispatch = (...actions: Parameters<typeof store.dispatch>[0][]) =>
    act(() => actions.forEach(action => store.dispatch(action)));
  const {unmount} = render(
    <>
      <NavigationContainer ref={navigationRef}>
        <Stack.Navigator>
          <Stack.Screen name="HOME" component={Nothing} />
          <Stack.Screen name="ROOT_SERIES" component={Nothing} />
        </Stack.Navigator>
      </NavigationContainer>
      <Triggers />
    </>,
    inStore(store),
  );
  dispatch(
    setUser({userId: 'ann', ...user}),
    setSessionCounter(session),
    setOnboardingLanguageFinished(true),
    setAppsflyerInit(true),
    setAppLoadingDataFinished(true),
    setIsSplashScreenHidden(true),
    setOnboardingFinished(true),
  );
  return {
    dispatch,
    unmount,
    begin: () => dispatch(setRemoteConfigInit(true)),
    form: () => store.getState().Modals.stack.find(({name}) => name === FORM)?.data,
    isPending: () => store.getState().App.isPqFormOpenPending,
    campaign: () => store.getState().App.pqFormPendingCrm,
    launchModal: () => selectorCurrentlyOpenStartupModal(store.getState()),
    leadPastPrompts: () => act(() => store.dispatch(setAsideForLink())),
  };
}

const navigate = (routeName: 'ROOT_SERIES') =>
  act(() => Navigation.navigate({routeName, params: undefined!}));
const goBack = () => act(() => Navigation.goBack());
const wait = (ms: number) => act(() => clock.advance(ms));

beforeAll(() => setConfigOverride('enable_pq_form', 'true'));
afterAll(() => localServices.reset());

test('it opens in the second session, once, when nothing else is in front, for who has watched something', () => {
  for (const session of [1, 3]) {
    const other = start({session});
    other.begin();
    other.dispatch(setHasStartedPlaybackThisSession(true));
    expect(other.form()).toBeUndefined();
    other.unmount();
  }
  const {begin, dispatch, form, unmount} = start();
  expect(form()).toBeUndefined();
  begin();
  expect(form()).toBeUndefined();
  dispatch(setIsEngagementModalVisible(true), setHasStartedPlaybackThisSession(true));
  expect(form()).toBeUndefined();
  dispatch(setIsEngagementModalVisible(false));
  expect(form()).toEqual({place: 'home', trigger: 'after_1_session'});
  dispatch(closeModal(FORM));
  expect(form()).toBeUndefined();
  unmount();
});

test('a message asks whatever was answered, once for each campaign', () => {
  const {begin, dispatch, form, campaign, unmount} = start({session: 5});
  dispatch(setPqFormAnswered(true), setCurrentTab('My List'));
  begin();
  dispatch(setPqFormPendingCrm({trigger: 'crm2', source: 'email'}));
  expect(form()).toBeUndefined();
  dispatch(setCurrentTab('Home'));
  expect(form()).toEqual({place: 'deeplink', trigger: 'crm2', source: 'email'});
  dispatch(closeModal(FORM));
  dispatch(setPqFormPendingCrm({trigger: 'crm2', source: 'email'}));
  expect(form()).toBeUndefined();
  expect(campaign()).toBeNull();
  unmount();
});

test('it takes the place of a launch modal, but for the terms, which a link may have led past', () => {
  const {begin, dispatch, form, launchModal, leadPastPrompts, unmount} = start({session: 5});
  begin();
  dispatch(openStartupModal({name: EStartupModal.NewSeries}));
  dispatch(setPqFormPendingCrm({trigger: 'crm1', source: 'push'}));
  expect([Boolean(form()), launchModal()]).toEqual([true, null]);
  dispatch(closeModal(FORM), openStartupModal({name: EStartupModal.UpdatedTermsOfUse}));
  dispatch(setPqFormPendingCrm({trigger: 'crm2', source: 'push'}));
  expect(form()).toBeUndefined();
  leadPastPrompts();
  expect([Boolean(form()), launchModal()]).toEqual([true, EStartupModal.UpdatedTermsOfUse]);
  unmount();
});

test('a talk with the support that has ended makes it due once more', () => {
  const now = Date.now();
  const early = start({session: 7, user: {pqSupport: {eligibleAt: now + 1e7}}});
  early.dispatch(setPqFormAnswered(true));
  early.begin();
  expect(early.form()).toBeUndefined();
  early.dispatch(setUser({userId: 'ann', pqSupport: {eligibleAt: now - 1e7}}));
  expect(early.form()).toEqual({place: 'home', trigger: 'support_closed'});
  early.unmount();
});

test('after a player it waits, and gives way to a viewer who goes on', async () => {
  const {begin, dispatch, form, isPending, campaign, unmount} = start({session: 5});
  navigate('ROOT_SERIES');
  begin();
  dispatch(setPqFormPendingCrm({trigger: 'crm1', source: 'push'}));
  goBack();
  expect([isPending(), form()]).toEqual([true, undefined]);

  dispatch(setCurrentTab('My List'));
  await wait(500);
  expect([isPending(), form()]).toEqual([false, undefined]);
  expect(campaign()).toEqual({trigger: 'crm1', source: 'push'});

  dispatch(setCurrentTab('Home'));
  expect(form()).toEqual({place: 'deeplink', trigger: 'crm1', source: 'push'});
  unmount();
});
