import {useEffect, useEffectEvent} from 'react';

import {logForViewer} from '#/analytics/logForViewer';
import {ESETTING_ID} from '#/core/constants/enumerations/ESETTING_ID';
import {useAppDispatch, useAppSelector} from '#/core/store/hooks';
import {useAppGoesBackground} from '#/platform/appState/useAppGoesBackground';
import {notifications, type NotificationPermission} from '#/platform/notifications/notifications';
import {
  selectorIsAllAppStartPermissionsRequested,
  selectorIsAllServicesInitialized,
  selectorNotificationPermission,
} from '#/state/app/appSelectors';
import {
  setAllAppStartPermissionsRequested,
  setIsATTRequested,
  setNotificationPermission,
  setNotificationSettings,
} from '#/state/app/appSlice';

/** Asks for notifications once the app has started, then follows what the viewer sets in the system. */
export function useAppPermissions() {
  const dispatch = useAppDispatch();
  const isStarted = useAppSelector(selectorIsAllServicesInitialized);
  const isRequested = useAppSelector(selectorIsAllAppStartPermissionsRequested);
  const storedStatus = useAppSelector(selectorNotificationPermission);

  function keep({status, settings}: NotificationPermission) {
    dispatch(setNotificationPermission(status));
    dispatch(setNotificationSettings(settings));
    void logForViewer('setting_updated', {id: ESETTING_ID.NOTIFICATION, value: status});
  }

  const settle = useEffectEvent(async () => {
    // A device that can't answer must not hold up the start.
    await (storedStatus ? notifications.check() : notifications.request()).then(keep, () => undefined);
    dispatch(setAllAppStartPermissionsRequested(true));
  });

  useEffect(() => {
    // Nothing but notifications needs a permission here.
    dispatch(setIsATTRequested(true));
  }, [dispatch]);

  useEffect(() => {
    if (isStarted && !isRequested) void settle();
  }, [isRequested, isStarted]);

  const checkAgain = () => void notifications.check().then(keep, () => undefined);
  useAppGoesBackground({isActive: isRequested, activeCallback: checkAgain});
  // The app may start anew while it runs.
  const checkAtStart = useEffectEvent(() => isRequested && checkAgain());
  useEffect(() => void checkAtStart(), []);
}
