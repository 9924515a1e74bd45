import {type UnknownAction} from '@reduxjs/toolkit';

import {AnalyticsModule} from '#/analytics/AnalyticsModule';
import {markAppReadyEnd} from '#/analytics/spans/marks';
import {ONE_SECOND_IN_MS} from '#/core/constants/time';
import {dispatch, getState} from '#/core/store/appStore';
import {type RootState} from '#/core/store/RootState';
import {
  selectorIsAppLoadingDataFinished,
  selectorIsAppsflyerInit,
  selectorIsRemoteConfigInit,
  selectorIsSplashScreenHidden,
} from '#/state/app/appSelectors';
import {setAppLoadingDataFinished, setAppsflyerInit, setRemoteConfigInit} from '#/state/app/appSlice';
import {selectorOnboardingLanguageFinished} from '#/state/language/languageSelectors';
import {setLanguage, setOnboardingLanguageFinished} from '#/state/language/languageSlice';
import {selectorUser} from '#/state/profile/userSelectors';

import {getLanguageFromPhone} from './getLanguageFromPhone';

const TIMEOUT_SECONDS = 10;
export const START_TIMEOUT = TIMEOUT_SECONDS * ONE_SECOND_IN_MS;

type StartFlag = {
  name: string;
  isSet: (state: RootState) => boolean;
  force: () => UnknownAction[];
};

/** What the app's start waits for, as it is reported. */
const startFlags: StartFlag[] = [
  {name: 'isAppsflyerInit', isSet: selectorIsAppsflyerInit, force: () => [setAppsflyerInit(true)]},
  {
    name: 'isAppLoadingDataFinished',
    isSet: selectorIsAppLoadingDataFinished,
    force: () => [setAppLoadingDataFinished(true)],
  },
  {name: 'isRemoteConfigInit', isSet: selectorIsRemoteConfigInit, force: () => [setRemoteConfigInit(true)]},
  {
    name: 'onboardingLanguageFinished',
    isSet: selectorOnboardingLanguageFinished,
    // The step is never taken again: without a language of its own the app would stay English.
    force: () => [setLanguage(getLanguageFromPhone()), setOnboardingLanguageFinished(true)],
  },
];

const missingFlags = (state: RootState) => startFlags.filter(({isSet}) => !isSet(state));

export const findBlockingFlags = (state: RootState) => missingFlags(state).map(({name}) => name);

/** Starts the app with what it has. */
export function forceStart() {
  for (const {force} of missingFlags(getState())) force().forEach(dispatch);
}

export function reportAndForceStart() {
  const state = getState();
  if (selectorIsSplashScreenHidden(state)) return;
  AnalyticsModule.getInstance().logEvent('open_app_failed', {
    blocking_flags: findBlockingFlags(state).join(),
    duration_seconds: TIMEOUT_SECONDS,
    user_id: selectorUser(state)?.userId ?? 'unknown',
  });
  forceStart();
  markAppReadyEnd(true);
}
