import {type ComponentType} from 'react';

import {AppleIcon} from '#/assets/icons/AppleIcon';
import {type IconProps} from '#/assets/icons/createIcon';
import {FacebookBtnIcon} from '#/assets/icons/FacebookBtnIcon';
import {GoogleIcon} from '#/assets/icons/GoogleIcon';
import {MailIcon} from '#/assets/icons/MailIcon';
import {FbMediaSource} from '#/core/constants/enumerations/FbMediaSource';
import {GoogleMediaSource} from '#/core/constants/enumerations/GoogleMediaSource';
import {appleSignIn, facebookLogin, googleSignIn} from '#/platform/services';
import {type TranslationKey} from '#/translations/TranslationKey';

export type ProviderButton = {
  name: 'Google' | 'Facebook' | 'Apple' | 'Email';
  textKey: TranslationKey;
  icon: ComponentType<IconProps>;
  iconSize: number;
  /** In place of the primary button's colours. */
  color?: string;
  /** Viewers whom these sources brought most likely have an account there. */
  mediaSources?: readonly string[];
  testID: string;
};

const buttons: readonly ProviderButton[] = [
  {
    name: 'Google',
    textKey: 'continueWithGoogle',
    icon: GoogleIcon,
    iconSize: 23,
    mediaSources: Object.keys(GoogleMediaSource),
    testID: 'sign_in_continue_with_google',
  },
  {
    name: 'Facebook',
    textKey: 'continueWithFacebook',
    icon: FacebookBtnIcon,
    iconSize: 24,
    color: '#0866FF',
    mediaSources: Object.keys(FbMediaSource),
    testID: 'sign_in_continue_with_facebook',
  },
  {
    name: 'Apple',
    textKey: 'continueWithApple',
    icon: AppleIcon,
    iconSize: 24,
    testID: 'sign_in_continue_with_apple',
  },
  {
    name: 'Email',
    textKey: 'continueWithEmail',
    icon: MailIcon,
    iconSize: 24,
    testID: 'sign_in_continue_with_email',
  },
];

const clients = {
  Google: googleSignIn,
  Facebook: facebookLogin,
  Apple: appleSignIn,
  Email: {isSupported: true},
};

export const getProviderButtons = () => buttons.filter(({name}) => clients[name].isSupported);
