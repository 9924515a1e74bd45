import {useEffect, useEffectEvent, useRef} from 'react';

import {ErrorIds} from '#/core/constants/ErrorIds';
import {ONE_MINUTE_IN_MS} from '#/core/constants/time';
import {dispatch, getState} from '#/core/store/appStore';
import {useAppSelector} from '#/core/store/hooks';
import {appState} from '#/platform/appState/appState';
import {clock} from '#/platform/clock/clock';
import {crashReporter} from '#/platform/crashReporter/crashReporter';
import {appAnalytics, attributionBridge, messaging} from '#/platform/services';
import {
  selectorIsAllServicesInitialized,
  selectorIsCustomerIOAllowedToInit,
  selectorIsCustomerIOInit,
  selectorNotificationPermission,
} from '#/state/app/appSelectors';
import {startNewAiRecsSession} from '#/state/app/appSlice';
import {selectorLanguage} from '#/state/language/languageSelectors';
import {selectorAppsFlyerUID, selectorSessionCounter, selectorUser} from '#/state/profile/userSelectors';
import {setSessionCounter} from '#/state/profile/userSlice';

import {logAppsflyerOnceEvent} from '../logAppsflyerOnceEvent';

const NEW_SESSION_AFTER_MS = 5 * ONE_MINUTE_IN_MS;
const NEW_AI_SESSION_AFTER_MS = 30 * ONE_MINUTE_IN_MS;

function launchParameters() {
  const state = getState();
  const userId = selectorUser(state)?.userId;
  return {
    local_session_number: String(selectorSessionCounter(state) + 1),
    appsflyer_id: selectorAppsFlyerUID(state),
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
    appAnalytics.logEvent('application_launch', parameters).catch(() => undefined);
  } catch (error) {
    crashReporter.recordError(error, ErrorIds.useSessionCounterSendCounter);
  }
}

function tellMessaging() {
  const name = 'application_launch';
  try {
    messaging.track(name, launchParameters());
  } catch (error) {
    crashReporter.log(name);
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
  const isMessagingStarted = useAppSelector(selectorIsCustomerIOInit);
  const isMessagingAllowed = useAppSelector(selectorIsCustomerIOAllowedToInit);
  const permission = useAppSelector(selectorNotificationPermission);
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

  const isMessagingSettled = isMessagingStarted || !isMessagingAllowed;
  useEffect(() => {
    if (permission && isMessagingSettled) tellMessaging();
  }, [permission, isMessagingStarted, isMessagingAllowed, isMessagingSettled]);
}
