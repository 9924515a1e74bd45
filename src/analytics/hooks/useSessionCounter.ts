import {useEffect, useEffectEvent, useRef} from 'react';

import {ErrorIds} from '#/core/constants/ErrorIds';
import {ONE_MINUTE_IN_MS} from '#/core/constants/time';
import {dispatch, getState} from '#/core/store/appStore';
import {useAppSelector} from '#/core/store/hooks';
import {untilState} from '#/core/store/untilState';
import {type EventParameters} from '#/platform/analytics/EventParameters';
import {appState} from '#/platform/appState/appState';
import {clock} from '#/platform/clock/clock';
import {crashReporter} from '#/platform/crashReporter/crashReporter';
import {appAnalytics, attributionBridge, messaging} from '#/platform/services';
import {selectorIsAllServicesInitialized, selectorIsMessagingSettled} from '#/state/app/appSelectors';
import {startNewAiRecsSession} from '#/state/app/appSlice';
import {selectorLanguage} from '#/state/language/languageSelectors';
import {
  selectorAppsFlyerUID,
  selectorHasOptedOutOfSaleOrSharing,
  selectorSessionCounter,
  selectorUser,
} from '#/state/profile/userSelectors';
import {setSessionCounter} from '#/state/profile/userSlice';

import {logAppsflyerOnceEvent} from '../logAppsflyerOnceEvent';

const LAUNCH = 'application_launch';
const LONGEST_WAIT_MS = ONE_MINUTE_IN_MS;
const NEW_SESSION_AFTER_MS = 5 * ONE_MINUTE_IN_MS;
const NEW_AI_SESSION_AFTER_MS = 30 * ONE_MINUTE_IN_MS;

function launchParameters() {
  const state = getState();
  const userId = selectorUser(state)?.userId;
  return {
    local_session_number: String(selectorSessionCounter(state) + 1),
    // By it partners would find the device.
    appsflyer_id: selectorHasOptedOutOfSaleOrSharing(state) ? undefined : selectorAppsFlyerUID(state),
    fb_id: userId,
    user_id: userId,
    localization_id: selectorLanguage(state),
  };
}

function countSession() {
  try {
    const parameters = launchParameters();
    const sessions = selectorSessionCounter(getState());
    dispatch(setSessionCounter(sessions + 1));
    attributionBridge.logEvent('app_opened');
    if (sessions === 0) logAppsflyerOnceEvent('app_install');
    appAnalytics.logEvent(LAUNCH, parameters).catch(() => undefined);
    void tellMessaging(parameters);
  } catch (error) {
    crashReporter.recordError(error, ErrorIds.useSessionCounterSendCounter);
  }
}

async function tellMessaging(parameters: EventParameters) {
  await untilState(selectorIsMessagingSettled, LONGEST_WAIT_MS);
  try {
    messaging.track(LAUNCH, parameters);
  } catch (error) {
    crashReporter.log(LAUNCH);
    crashReporter.recordError(error, ErrorIds.analyticsModuleCustomerIOTrackEventFailed);
  }
}

/**
 * Counts the app's sessions and announces each: one when the app has started, one at every return after
 * more than five minutes.
 */
export function useSessionCounter() {
  const isStarted = useAppSelector(selectorIsAllServicesInitialized);
  const hasUser = useAppSelector(state => !!selectorUser(state)?.userId);
  const isFirstCounted = useRef(false);

  useEffect(() => {
    if (!isStarted || !hasUser || isFirstCounted.current) return;
    isFirstCounted.current = true;
    countSession();
  }, [isStarted, hasUser]);

  const onReturn = useEffectEvent((awayFor: number) => {
    if (awayFor > NEW_SESSION_AFTER_MS) countSession();
    if (awayFor >= NEW_AI_SESSION_AFTER_MS) dispatch(startNewAiRecsSession());
  });
  useEffect(() => {
    let leftAt: number | undefined;
    return appState.subscribe(state => {
      if (state === 'background') leftAt = clock.now();
      else if (state === 'active' && leftAt !== undefined) {
        onReturn(clock.now() - leftAt);
        leftAt = undefined;
      }
    });
  }, []);
}
