import i18next from 'i18next';

import {dispatch} from '#/core/store/appStore';
import {type NotificationPermission} from '#/platform/notifications/notifications';
import {setNotificationPermission, setNotificationSettings} from '#/state/app/appSlice';
import {type TranslationKey} from '#/translations/TranslationKey';
import {toast} from '#/ui/toasts/toast';

export function storeNotificationPermission({status, settings}: NotificationPermission) {
  dispatch(setNotificationPermission(status));
  dispatch(setNotificationSettings(settings));
}

export const showNotificationsToast = (text: TranslationKey) =>
  toast.show({type: 'success', text1: i18next.t(text), visibilityTime: 3000});
