import Intercom from '@intercom/intercom-react-native';

import {type SupportChat} from '#/platform/supportChat/SupportChat';

export const supportChat: SupportChat = {
  initialize: async (apiKey, appId) => void (await Intercom.initialize(apiKey, appId)),
  setInAppMessageVisibility: async visibility => void (await Intercom.setInAppMessageVisibility(visibility)),
  loginUserWithUserAttributes: async user => void (await Intercom.loginUserWithUserAttributes(user)),
  updateUser: async attributes => void (await Intercom.updateUser(attributes)),
  present: async () => void (await Intercom.present()),
  logout: async () => void (await Intercom.logout()),
};
