import {useRef} from 'react';

import {AnalyticsModule} from '#/analytics/AnalyticsModule';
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
  const isAnswered = useRef(false);
  const openSettings = useNotificationSettings(finish);

  function log(name: 'question_shown' | 'question_answered', option: string) {
    const question = {id: analyticsId, text: analyticsText, type: analyticsType, ...(source && {source})};
    AnalyticsModule.getInstance().logEvent(name, {...question, place, option});
  }

  function finish(permission: NotificationPermission) {
    const isGranted = permission.status === 'granted';
    if (isGranted) storeNotificationPermission(permission);
    onClose();
    if (isGranted && successToastKey) showNotificationsToast(successToastKey);
  }

  return {
    onShown: () => log('question_shown', 'set_notifications / close'),
    onClosing() {
      if (!isAnswered.current) log('question_answered', 'close');
      isAnswered.current = false;
    },
    async onCtaPress() {
      isAnswered.current = true;
      log('question_answered', 'set_notifications');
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
