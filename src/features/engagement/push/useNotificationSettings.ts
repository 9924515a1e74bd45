import {useRef} from 'react';

import {useAppGoesBackground} from '#/platform/appState/useAppGoesBackground';
import {notifications} from '#/platform/notifications/notifications';

/** Sends the viewer to the system's settings and tells when they come back with notifications allowed. */
export function useNotificationSettings(onAllowed: () => void) {
  const isAway = useRef(false);
  useAppGoesBackground({
    activeCallback() {
      if (!isAway.current) return;
      isAway.current = false;
      notifications.check().then(
        status => status === 'granted' && onAllowed(),
        () => undefined,
      );
    },
  });
  return function openSettings() {
    isAway.current = true;
    return notifications.openSettings();
  };
}
