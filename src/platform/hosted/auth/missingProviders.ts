import {type AppleSignIn, type FacebookLogin, type GoogleSignIn} from '#/platform/auth/providerClients';

const fail = () => Promise.reject(new Error('This provider has no client here'));

export const googleSignIn: GoogleSignIn = {
  configure: () => undefined,
  hasPlayServices: fail,
  hasPreviousSignIn: () => false,
  signOut: fail,
  signIn: fail,
};

export const appleSignIn: AppleSignIn = {isSupported: false, performRequest: fail};

export const facebookLogin: FacebookLogin = {
  logInWithPermissions: fail,
  currentAccessToken: fail,
  currentProfile: fail,
};
