import {GoogleSignin} from '@react-native-google-signin/google-signin';

import {type FacebookLogin, type GoogleSignIn} from '#/platform/auth/providerClients';
import {setting} from '#/platform/settings/settings';

export {appleSignIn} from './appleSignIn';

export const googleSignIn: GoogleSignIn = {
  ...GoogleSignin,
  isSupported: setting('GOOGLE_AUTH_WEB_CLIENT_ID') !== '',
};

/** Its native half is in builds that have an account there: react-native.config.js. */
async function load() {
  if (!setting('FACEBOOK_APP_ID')) throw new Error('The build has no account with Facebook');
  return import('react-native-fbsdk-next');
}

export const facebookLogin: FacebookLogin = {
  isSupported: setting('FACEBOOK_APP_ID') !== '',
  async logInWithPermissions(permissions, tracking, nonce) {
    const {LoginManager} = await load();
    return LoginManager.logInWithPermissions([...permissions], tracking, nonce);
  },
  async currentAccessToken() {
    const {AccessToken} = await load();
    return (await AccessToken.getCurrentAccessToken())?.accessToken ?? null;
  },
  async currentProfile() {
    const {Profile} = await load();
    const profile = await Profile.getCurrentProfile();
    return (
      profile && {
        userID: profile.userID ?? null,
        firstName: profile.firstName ?? null,
        lastName: profile.lastName ?? null,
      }
    );
  },
};
