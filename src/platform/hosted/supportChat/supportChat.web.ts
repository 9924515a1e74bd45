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
let isUnidentified = false;

/** The messenger is part of the page; on a phone the app is in the background while it is open. */
function followWindow() {
  onShow(() => appStateControls.set('background'));
  onHide(() => {
    appStateControls.set('active');
    appStateControls.reset();
  });
}

function start(settings: object) {
  // Nobody has been there until now.
  shutdown();
  boot({...place, ...settings});
  followWindow();
}

export const supportChat: SupportChat = {
  platform: 'web',
  async initialize() {
    if (!appId) throw new HttpFailure('off', 'The support chat has no app id');
    Intercom(place);
  },
  setInAppMessageVisibility: async visibility => hideNotifications(visibility === 'GONE'),
  async loginUserWithUserAttributes({userHash, ...user}) {
    const settings = {...toSettings(user), user_hash: userHash};
    if (isUnidentified) update(settings);
    else start(settings);
    isUnidentified = false;
  },
  async loginUnidentifiedUser() {
    start({});
    isUnidentified = true;
  },
  updateUser: async attributes => update(toSettings(attributes)),
  present: async () => show(),
  async logout() {
    shutdown();
    isUnidentified = false;
  },
};
