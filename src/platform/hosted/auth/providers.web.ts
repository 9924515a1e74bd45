import {FacebookAuthProvider, GoogleAuthProvider, OAuthProvider} from 'firebase/auth';

import {type AppleSignIn, type FacebookLogin, type GoogleSignIn} from '#/platform/auth/providerClients';
import {setting} from '#/platform/settings/settings';

import {askInPopUp, openPopUpAuth} from './askInPopUp';

type Answer = NonNullable<Awaited<ReturnType<typeof askInPopUp>>>;

export const googleSignIn: GoogleSignIn = {
  isSupported: setting('GOOGLE_AUTH_WEB_CLIENT_ID') !== '',
  configure: () => void openPopUpAuth(),
  hasPlayServices: async () => true,
  hasPreviousSignIn: () => false,
  signOut: async () => undefined,
  async signIn() {
    // Else it takes the account of last time without asking.
    const provider = new GoogleAuthProvider().setCustomParameters({prompt: 'select_account'});
    const answer = await askInPopUp(provider);
    if (!answer) return {type: 'cancelled'};
    const {id = '', given_name: givenName = null, family_name: familyName = null} = answer.profile;
    return {type: 'success', data: {idToken: answer.token, user: {id, givenName, familyName}}};
  },
};

let facebookAnswer: Answer | undefined;

export const facebookLogin: FacebookLogin = {
  isSupported: setting('FACEBOOK_APP_ID') !== '',
  async logInWithPermissions(permissions) {
    const provider = new FacebookAuthProvider();
    for (const permission of permissions) provider.addScope(permission);
    facebookAnswer = await askInPopUp(provider);
    return {isCancelled: !facebookAnswer};
  },
  currentAccessToken: async () => facebookAnswer?.token ?? null,
  async currentProfile() {
    if (!facebookAnswer) return null;
    const {id = null, first_name: firstName = null, last_name: lastName = null} = facebookAnswer.profile;
    return {userID: id, firstName, lastName};
  },
};

export const appleSignIn: AppleSignIn = {
  isSupported: setting('APPLE_SERVICE_ID') !== '',
  async performRequest() {
    const provider = new OAuthProvider('apple.com');
    provider.addScope('email');
    provider.addScope('name');
    const answer = await askInPopUp(provider);
    if (!answer) return {type: 'cancelled'};
    // The client made the nonce, and keeps it.
    return {
      type: 'success',
      identityToken: answer.token,
      nonce: '',
      user: answer.profile.sub ?? null,
      fullName: null,
    };
  },
};
