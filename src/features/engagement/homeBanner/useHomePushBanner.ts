import {useEffect, useEffectEvent, useState} from 'react';

import {useQuestion} from '#/analytics/hooks/useQuestion';
import {useAppDispatch, useAppSelector} from '#/core/store/hooks';
import {useFocusAfterTabTransition} from '#/navigation/tabs/useFocusAfterTabTransition';
import {type NotificationPermission, notifications} from '#/platform/notifications/notifications';
import {selectorIsSplashScreenHidden, selectorNotificationPermission} from '#/state/app/appSelectors';
import {selectorIsCovered} from '#/state/app/layers';
import {selectorHomeScreenViewCount} from '#/state/profile/userSelectors';
import {incrementHomeScreenViewCount} from '#/state/profile/userSlice';

import {showNotificationsToast, storeNotificationPermission} from '../push/confirmNotifications';
import {useNotificationSettings} from '../push/useNotificationSettings';
import {usePushConsentOptimization} from '../sheets/usePushConsentOptimization';

const QUESTION = {id: 'get_notified_home', place: 'session', text: 'Get Notified'};
const LAUNCHES_WITH_BANNER = 2;
/** Also by what is about to come. */
const selectIsHomeCovered = selectorIsCovered('home');

/** Of this launch. The list draws the banner anew whenever it scrolls back to it. */
const launch = {isCounted: false, isShown: false, isDismissed: false};

function confirm(permission: NotificationPermission) {
  storeNotificationPermission(permission);
  showNotificationsToast('notificationsOnAllSet');
}

/** The launches that have reached Home, this one included, also while something still covers it. */
function useHomeScreenViewCounter(isHomeSeen: boolean) {
  const dispatch = useAppDispatch();
  useEffect(() => {
    if (!isHomeSeen || launch.isCounted) return;
    launch.isCounted = true;
    dispatch(incrementHomeScreenViewCount());
  }, [dispatch, isHomeSeen]);
  return useAppSelector(state => selectorHomeScreenViewCount(state) + (launch.isCounted ? 0 : 1));
}

/** Asks for notifications in the first two launches that reach Home. Closed, it stays away for the launch. */
export function useHomePushBanner() {
  const {shouldRun} = usePushConsentOptimization();
  const isSplashHidden = useAppSelector(selectorIsSplashScreenHidden);
  // After a first series Home is drawn behind the player.
  const isHomeSeen = useFocusAfterTabTransition() && isSplashHidden;
  const launches = useHomeScreenViewCounter(isHomeSeen);
  const [isDismissed, setIsDismissed] = useState(launch.isDismissed);
  // Home's rows must not make room for it when the splash has gone: it is there before, if that can be known.
  const isSettled = useAppSelector(selectorNotificationPermission) !== null || isSplashHidden;
  const isVisible = shouldRun && isSettled && !isDismissed && launches <= LAUNCHES_WITH_BANNER;
  const isCovered = useAppSelector(selectIsHomeCovered);
  const isSeen = isVisible && isHomeSeen && !isCovered;
  const openSettings = useNotificationSettings(confirm);

  const question = useQuestion(QUESTION);
  const handleShown = useEffectEvent(() => question.show({option: 'allow / close'}));
  useEffect(() => {
    if (!isSeen || launch.isShown) return;
    launch.isShown = true;
    handleShown();
  }, [isSeen]);

  return {
    isVisible,
    async onAllowPress() {
      question.answer({option: 'allow'});
      try {
        let permission = await notifications.check();
        if (permission.status === 'denied') permission = await notifications.request();
        if (permission.status === 'granted') confirm(permission);
        else await openSettings();
      } catch {
        // The banner stays for another try.
      }
    },
    onDismissPress() {
      question.answer({option: 'close'});
      launch.isDismissed = true;
      setIsDismissed(true);
    },
  };
}
