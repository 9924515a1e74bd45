import {type Feature} from '#/navigation/Feature';
import {lazyScreen} from '#/navigation/lazyScreen';
import {Modal} from '#/navigation/Navigators';

import {PhoneStateSync} from './phone/PhoneStateSync';
import {LoginStack} from './screens/LoginStack';

export const identityFeature: Feature = {
  stacks: {ROOT_LOGIN: LoginStack},
  screens: {
    [Modal.TV_SIGN_IN]: lazyScreen(async () => (await import('./tv/TvSignInScreen')).TvSignInScreen),
    [Modal.ENTER_PHONE]: lazyScreen(async () => (await import('./phone/EnterPhoneScreen')).EnterPhoneScreen),
  },
  Overlay: PhoneStateSync,
};
