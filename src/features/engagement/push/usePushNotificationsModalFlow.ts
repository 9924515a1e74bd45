import {useQuestion} from '#/analytics/hooks/useQuestion';
import {getState} from '#/core/store/appStore';
import {type NotificationPermission, notifications} from '#/platform/notifications/notifications';
import {selectorNotificationPermission} from '#/state/app/appSelectors';
import {type TranslationKey} from '#/translations/TranslationKey';

import {showNotificationsToast, storeNotificationPermission} from './confirmNotifications';
import {useNotificationSettings} from './useNotificationSettings';

type Flow = {
  place?: string;
  /** Closes the sheet. */
  onClose: () => void;
  analyticsId: string;
  analyticsText: string;
  analyticsType: string;
  source?: string;
  successToastKey?: TranslationKey;
};

/** Whether the system would answer a request without asking: refused for good, or asked before. */
async function isQuestionUsedUp({status}: NotificationPermission) {
  const wasChecked = Boolean(selectorNotificationPermission(getState()));
  return (
    status === 'blocked' ||
    (status === 'denied' && wasChecked) ||
    !(await notifications.shouldExplainRequest().catch(() => false))
  );
}

/** Leads from the sheet's button to the device's permission, by the system's question or its settings. */
export function usePushNotificationsModalFlow({
  place,
  onClose,
  analyticsId,
  analyticsText,
  analyticsType,
  source,
  successToastKey,
}: Flow) {
  const question = useQuestion({place, id: analyticsId, text: analyticsText, type: analyticsType, source});
  const openSettings = useNotificationSettings(finish);

  function finish(permission: NotificationPermission) {
    const isGranted = permission.status === 'granted';
    if (isGranted) storeNotificationPermission(permission);
    onClose();
    if (isGranted && successToastKey) showNotificationsToast(successToastKey);
  }

  return {
    onShown: () => question.show({option: 'set_notifications / close'}),
    onClosing: () => question.leave({option: 'close'}),
    async onCtaPress() {
      question.answer({option: 'set_notifications'});
      try {
        const permission = await notifications.check();
        if (permission.status === 'granted') finish(permission);
        else if (await isQuestionUsedUp(permission)) await openSettings();
        else finish(await notifications.request());
      } catch {
        // The sheet stays for another try.
      }
    },
  };
}
