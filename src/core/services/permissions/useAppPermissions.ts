import {useEffect, useEffectEvent, useState} from 'react';

import {AnalyticsModule} from '#/analytics/AnalyticsModule';
import {selectorIsAllServicesInitialized, selectorNotificationPermission} from '#/app/state/appSelectors';
import {
  setAllAppStartPermissionsRequested,
  setIsATTRequested,
  setNotificationPermission,
  setNotificationSettings,
} from '#/app/state/appSlice';
import {ESETTING_ID} from '#/core/constants/enumerations/ESETTING_ID';
import {useAppDispatch, useAppSelector} from '#/core/store/hooks';
import {notifications, type NotificationPermission} from '#/platform/notifications/notifications';

import {useAppGoesBackground} from '../appState/useAppGoesBackground';

/** Asks for notifications once the app has started, then follows what the viewer sets in the system. */
export function useAppPermissions() {
  const dispatch = useAppDispatch();
  const isStarted = useAppSelector(selectorIsAllServicesInitialized);
  const storedStatus = useAppSelector(selectorNotificationPermission);
  const [isRequested, setIsRequested] = useState(false);

  function keep({status, settings}: NotificationPermission) {
    dispatch(setNotificationPermission(status));
    dispatch(setNotificationSettings(settings));
    AnalyticsModule.getInstance().logEvent('setting_updated', {id: ESETTING_ID.NOTIFICATION, value: status});
  }

  const settle = useEffectEvent(async () => {
    try {
      keep(await (storedStatus ? notifications.check() : notifications.request()));
    } catch (error) {
    } finally {
      setIsRequested(true);
      dispatch(setAllAppStartPermissionsRequested(true));
    }
  });

  useEffect(() => {
    dispatch(setIsATTRequested(true));
  }, [dispatch]);

  useEffect(() => {
    if (isStarted) void settle();
  }, [isStarted]);

  useAppGoesBackground({
    isActive: isRequested,
    activeCallback: () => void notifications.check().then(keep, () => undefined),
  });
}
