import {useEffect, useEffectEvent, useRef} from 'react';

import {getState} from '#/core/store/appStore';
import {useAppSelector} from '#/core/store/hooks';
import {useEngagementModal} from '#/features/engagement/sheets/useEngagementModal';
import {useAppGoesBackground} from '#/platform/appState/useAppGoesBackground';
import {clock} from '#/platform/clock/clock';
import {notifications} from '#/platform/notifications/notifications';
import {selectorIsEngagementModalVisible, selectorNotificationPermission} from '#/state/app/appSelectors';

const isGranted = () => selectorNotificationPermission(getState()) === 'granted';

const PUSH_SHEET = {forceSpecificModal: 'pushNotifications', allowMultipleShowsPerSession: true} as const;

/**
 * Asks for notifications on behalf of something that needs them, and goes on with it once they are allowed: in the
 * sheet, or in the system's settings.
 */
export function usePendingPermission<Wish>(onGranted: (wish: Wish) => void) {
  const pending = useRef<{wish: Wish}>(null);
  const {openEngagementModal} = useEngagementModal(PUSH_SHEET);
  const permission = useAppSelector(selectorNotificationPermission);
  const isSheetVisible = useAppSelector(selectorIsEngagementModalVisible);

  function fulfil() {
    const {current} = pending;
    pending.current = null;
    if (current) onGranted(current.wish);
  }
  const fulfilNow = useEffectEvent(fulfil);
  useEffect(() => {
    if (permission === 'granted') fulfilNow();
  }, [permission]);

  useEffect(() => {
    if (isSheetVisible) return;
    // The permission may be told in the same turn.
    return clock.after(0, () => {
      if (!isGranted()) pending.current = null;
    });
  }, [isSheetVisible]);

  useAppGoesBackground({
    activeCallback() {
      if (!pending.current) return;
      notifications.check().then(
        ({status}) => {
          if (status === 'granted') fulfil();
          else if (!selectorIsEngagementModalVisible(getState())) pending.current = null;
        },
        () => undefined,
      );
    },
  });

  return function askFor(wish: Wish, place: string) {
    pending.current = {wish};
    if (!openEngagementModal({place})) pending.current = null;
  };
}
