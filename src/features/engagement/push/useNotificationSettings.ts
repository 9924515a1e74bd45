import i18next from 'i18next';
import {useRef} from 'react';

import {useAppGoesBackground} from '#/platform/appState/useAppGoesBackground';
import {type NotificationPermission, notifications} from '#/platform/notifications/notifications';
import {toast} from '#/ui/toasts/toast';

/** Sends the viewer to the system's settings and tells when they come back with notifications allowed. */
export function useNotificationSettings(onAllowed: (permission: NotificationPermission) => void) {
  const isAway = useRef(false);
  useAppGoesBackground({
    activeCallback() {
      if (!isAway.current) return;
      isAway.current = false;
      notifications.check().then(
        permission => permission.status === 'granted' && onAllowed(permission),
        () => undefined,
      );
    },
  });
  return async function openSettings() {
    isAway.current = true;
    if (await notifications.openSettings()) return;
    toast.show({type: 'warning', text1: i18next.t('notificationsBlocked'), visibilityTime: 4000});
  };
}
