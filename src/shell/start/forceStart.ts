import {type UnknownAction} from '@reduxjs/toolkit';

import {AnalyticsModule} from '#/analytics/AnalyticsModule';
import {markAppReadyEnd} from '#/analytics/spans/marks';
import {ONE_SECOND_IN_MS} from '#/core/constants/time';
import {dispatch, getState} from '#/core/store/appStore';
import {selectorIsSplashScreenHidden} from '#/state/app/appSelectors';
import {setAppLoadingDataFinished, setAppsflyerInit, setRemoteConfigInit} from '#/state/app/appSlice';
import {findMissingStartSteps, type StartStep} from '#/state/app/startSteps';
import {setLanguage, setOnboardingLanguageFinished} from '#/state/language/languageSlice';
import {selectorUser} from '#/state/profile/userSelectors';

import {getLanguageFromPhone} from './getLanguageFromPhone';

const TIMEOUT_SECONDS = 10;
export const START_TIMEOUT = TIMEOUT_SECONDS * ONE_SECOND_IN_MS;

const giveUp: Record<StartStep, () => UnknownAction[]> = {
  isAppsflyerInit: () => [setAppsflyerInit(true)],
  isAppLoadingDataFinished: () => [setAppLoadingDataFinished(true)],
  isRemoteConfigInit: () => [setRemoteConfigInit(true)],
  // The step is never taken again: without a language of its own the app would stay English.
  onboardingLanguageFinished: () => [
    setLanguage(getLanguageFromPhone()),
    setOnboardingLanguageFinished(true),
  ],
};

/** Starts the app with what it has. */
export function forceStart() {
  for (const step of findMissingStartSteps(getState())) giveUp[step]().forEach(dispatch);
}

export function reportAndForceStart() {
  const state = getState();
  if (selectorIsSplashScreenHidden(state)) return;
  AnalyticsModule.getInstance().logEvent('open_app_failed', {
    blocking_flags: findMissingStartSteps(state).join(),
    duration_seconds: TIMEOUT_SECONDS,
    user_id: selectorUser(state)?.userId ?? 'unknown',
  });
  forceStart();
  markAppReadyEnd(true);
}
