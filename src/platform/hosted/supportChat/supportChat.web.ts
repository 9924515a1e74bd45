import {boot, hideNotifications, Intercom, show, shutdown, update} from '@intercom/messenger-js-sdk';

import {setting} from '#/platform/settings/settings';
import {type ChatUserAttributes, type SupportChat} from '#/platform/supportChat/SupportChat';

const toSettings = ({email, userId, languageOverride, customAttributes}: ChatUserAttributes) => ({
  ...(email && {email}),
  ...(userId && {user_id: userId}),
  ...(languageOverride && {language_override: languageOverride}),
  ...customAttributes,
});

const appId = setting('SUPPORT_CHAT_APP_ID');

export const supportChat: SupportChat = {
  async initialize() {
    if (!appId) throw new Error('The support chat has no app id');
    Intercom({app_id: appId, hide_default_launcher: true});
  },
  setInAppMessageVisibility: async visibility => hideNotifications(visibility === 'GONE'),
  loginUserWithUserAttributes: async user =>
    boot({app_id: appId, hide_default_launcher: true, ...toSettings(user)}),
  updateUser: async attributes => update(toSettings(attributes)),
  present: async () => show(),
  logout: async () => shutdown(),
};
