import {useEffect, useEffectEvent, useRef} from 'react';

import {type LaunchModalProps} from '#/navigation/modals/LaunchModal';

import {engagementModals} from './engagementModals';
import {useEngagementModal} from './useEngagementModal';

/** Opens the session's sheet when its turn among the launch modals has come. */
export function EngagementLaunch({isOpen, onClose}: LaunchModalProps) {
  const {openEngagementModal} = useEngagementModal();
  const hasOpened = useRef(false);

  const follow = useEffectEvent(() => {
    if (isOpen) {
      hasOpened.current = openEngagementModal({
        place: 'session',
        onModalCloseCallback() {
          hasOpened.current = false;
        },
      });
      if (!hasOpened.current) onClose();
    } else if (hasOpened.current) {
      // Another modal was given the place.
      engagementModals.closeLoginModal();
      engagementModals.closePushNotificationsModal();
    }
  });
  useEffect(() => follow(), [isOpen]);
  return null;
}
