import {act, renderHook} from '@testing-library/react-native';
import i18next from 'i18next';

import {ONE_HOUR_IN_MS, ONE_SECOND_IN_MS} from '#/core/constants/time';
import {setupI18n} from '#/core/languages/setupI18n';
import {authService} from '#/platform/services';
import {clock} from '#/platform/clock/clock';
import {setAppsflyerInit, setIsNetworkAvailable, setRemoteConfigInit} from '#/state/app/appSlice';
import {getServerNow} from '#/state/app/getServerNow';
import {setLanguage} from '#/state/language/languageSlice';
import {setConversionData} from '#/state/profile/userSlice';
import {inStore} from '#tests/inStore';

import {createAppStore} from '../store/createAppStore';
import {getServerTimeStamp} from './getServerTimeStamp';
import {useAppLocalization} from './useAppLocalization';
import {useDetectCountry} from './useDetectCountry';
import {useWaitUntilMidnight} from './useWaitUntilMidnight';

/** Lets requests and loading texts come to their end. */
const settle = () => act(() => localServices.clock.advance(1_000));

function start(useBehaviour: () => void) {
  const {store} = createAppStore();
  const mount = () => renderHook(useBehaviour, inStore(store));
  return {store, mount};
}

afterEach(() => localServices.reset());

test('the language: the device settles it, a link changes it, a change loads the series anew once there is a network', async () => {
  setupI18n('en');
  const refetch = jest.fn();
  const {store, mount} = start(() => useAppLocalization(refetch));
  mount();
  await settle();
  expect(store.getState().Language.onboardingLanguageFinished).toBe(false);

  act(() => {
    store.dispatch(setAppsflyerInit(true));
    store.dispatch(setRemoteConfigInit(true));
  });
  expect(store.getState().Language).toMatchObject({language: 'en', onboardingLanguageFinished: true});
  expect(refetch).not.toHaveBeenCalled();

  // A language that the app doesn't have is no language.
  act(() => void store.dispatch(setConversionData({lang: '../users'})));
  expect(store.getState().Language.language).toBe('en');
  act(() => void store.dispatch(setConversionData({lang: 'de'})));
  await settle();
  expect(i18next.t('cancel')).toBe('Abbrechen');
  expect(refetch).toHaveBeenCalledTimes(1);

  act(() => void store.dispatch(setConversionData(null)));
  act(() => void store.dispatch(setLanguage('es')));
  await settle();
  expect(i18next.t('cancel')).toBe('Cancelar');
  expect(refetch).toHaveBeenCalledTimes(2);

  act(() => void store.dispatch(setIsNetworkAvailable(false)));
  act(() => void store.dispatch(setLanguage('de')));
  await settle();
  expect(i18next.t('cancel')).toBe('Abbrechen');
  expect(refetch).toHaveBeenCalledTimes(2);
  act(() => void store.dispatch(setIsNetworkAvailable(true)));
  expect(refetch).toHaveBeenCalledTimes(3);
});

test('the country is asked for once, when there is a user', async () => {
  const {store, mount} = start(useDetectCountry);
  mount();
  await settle();
  expect(localServices.http.requests()).toEqual([]);
  await act(async () => void (await authService.signInAnonymously()));
  await settle();
  expect(store.getState().User).toMatchObject({country: 'DE', region: 'BY'});
  expect(localServices.http.requests()).toHaveLength(1);
});

test('after a night in which the phone slept the time is right before the server has told it', async () => {
  const {store, mount} = start(useWaitUntilMidnight);
  localServices.appState.set('active');
  mount();
  await act(() => store.dispatch(getServerTimeStamp({})));
  act(() => localServices.appState.set('background'));
  localServices.clock.set(clock.now() + 10 * ONE_HOUR_IN_MS);
  act(() => localServices.appState.set('active'));
  expect(Math.round((getServerNow(store.getState()) - clock.now()) / ONE_SECOND_IN_MS)).toBe(90);
});
