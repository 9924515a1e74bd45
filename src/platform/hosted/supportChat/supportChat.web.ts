import {
  boot,
  hideNotifications,
  Intercom,
  onHide,
  onShow,
  show,
  shutdown,
  update,
} from '@intercom/messenger-js-sdk';

import {appStateControls} from '#/platform/appState/appState';
import {HttpFailure} from '#/platform/http/httpClient';
import {setting} from '#/platform/settings/settings';
import {type ChatUserAttributes, type SupportChat} from '#/platform/supportChat/SupportChat';

const toSettings = ({email, userId, languageOverride, customAttributes}: ChatUserAttributes) => ({
  ...(email && {email}),
  ...(userId && {user_id: userId}),
  ...(languageOverride && {language_override: languageOverride}),
  ...customAttributes,
});

const appId = setting('SUPPORT_CHAT_APP_ID');
const place = {app_id: appId, hide_default_launcher: true};

/** The messenger is part of the page; on a phone the app is in the background while it is open. */
function followWindow() {
  onShow(() => appStateControls.set('background'));
  onHide(() => {
    appStateControls.set('active');
    appStateControls.reset();
  });
}

export const supportChat: SupportChat = {
  async initialize() {
    if (!appId) throw new HttpFailure('off', 'The support chat has no app id');
    Intercom(place);
  },
  setInAppMessageVisibility: async visibility => hideNotifications(visibility === 'GONE'),
  async loginUserWithUserAttributes(user) {
    // Nobody has been there until now.
    shutdown();
    boot({...place, ...toSettings(user)});
    followWindow();
  },
  updateUser: async attributes => update(toSettings(attributes)),
  present: async () => show(),
  logout: async () => shutdown(),
};
