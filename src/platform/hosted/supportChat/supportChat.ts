import Intercom from '@intercom/intercom-react-native';

import {HttpFailure} from '#/platform/http/httpClient';
import {type SupportChat} from '#/platform/supportChat/SupportChat';

export const supportChat: SupportChat = {
  platform: 'android',
  async initialize(apiKey, appId) {
    if (!apiKey || !appId) throw new HttpFailure('off', 'The support chat has no key');
    await Intercom.initialize(apiKey, appId);
  },
  setInAppMessageVisibility: async visibility => void (await Intercom.setInAppMessageVisibility(visibility)),
  async loginUserWithUserAttributes({userHash, ...user}) {
    await Intercom.setUserHash(userHash);
    await Intercom.loginUserWithUserAttributes(user);
  },
  async loginUnidentifiedUser() {
    // An earlier run may have left somebody there.
    await Intercom.logout();
    await Intercom.loginUnidentifiedUser();
  },
  updateUser: async attributes => void (await Intercom.updateUser(attributes)),
  present: async () => void (await Intercom.present()),
  logout: async () => void (await Intercom.logout()),
};
