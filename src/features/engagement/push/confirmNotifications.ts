import i18next from 'i18next';

import {dispatch} from '#/core/store/appStore';
import {setNotificationPermission} from '#/state/app/appSlice';
import {type TranslationKey} from '#/translations/TranslationKey';
import {toast} from '#/ui/toasts/toast';

/** The viewer has allowed them. */
export function confirmNotifications(text?: TranslationKey) {
  dispatch(setNotificationPermission('granted'));
  if (text) toast.show({type: 'success', text1: i18next.t(text), visibilityTime: 3000});
}
