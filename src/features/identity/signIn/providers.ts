import {v4 as uuid} from 'uuid';

import {AppConstants} from '#/core/constants/AppConstants';
import {type ErrorId, ErrorIds} from '#/core/constants/ErrorIds';
import {sha256Hex} from '#/core/digests/sha256Hex';
import {type UserSocialInfo} from '#/core/records/UserSocialInfo';
import {type AuthCredential} from '#/platform/auth/AuthService';
import {appleSignIn, facebookLogin, googleSignIn} from '#/platform/services';

type ProviderCredential = Exclude<AuthCredential, {providerId: 'password'}>;
type ProviderAnswer = {credential: ProviderCredential; socialInfo: UserSocialInfo};

export type Provider = {
  name: 'Google' | 'Facebook' | 'Apple';
  errorId: ErrorId;
  /** Shows the provider's own sheet. Nothing when the viewer leaves it. */
  ask: () => Promise<ProviderAnswer | undefined>;
  /** A credential that can't be used at once is linked after the next sign-in. */
  isHeld: boolean;
};

/** Only what the provider has told. */
const withoutEmpty = (info: Partial<Record<keyof UserSocialInfo, string | null>>) =>
  Object.fromEntries(Object.entries(info).filter(([, value]) => value)) as UserSocialInfo;

/** Before the press that asks: a browser opens the provider's window only at once. */
export const prepareProviders = () =>
  googleSignIn.configure({webClientId: AppConstants.GOOGLE_AUTH_WEB_CLIENT_ID});

async function onGoogleButtonPress() {
  await googleSignIn.hasPlayServices({showPlayServicesUpdateDialog: true});
  // Else it would take the account of last time without asking.
  if (googleSignIn.hasPreviousSignIn()) await googleSignIn.signOut();
  const answer = await googleSignIn.signIn();
  if (answer.type === 'cancelled') return undefined;
  const {idToken, user} = answer.data;
  if (!idToken) throw new Error('Google sign-in gave no token');
  return {
    credential: {providerId: 'google.com', token: idToken} as const,
    socialInfo: withoutEmpty({
      google_user_id: user.id,
      first_name: user.givenName,
      last_name: user.familyName,
    }),
  };
}

async function onFacebookButtonPress() {
  const rawNonce = uuid();
  const {isCancelled} = await facebookLogin.logInWithPermissions(
    ['public_profile', 'email'],
    'limited',
    sha256Hex(rawNonce),
  );
  if (isCancelled) return undefined;
  const token = await facebookLogin.currentAccessToken();
  if (!token) throw new Error('Something went wrong obtaining access token');
  const profile = await facebookLogin.currentProfile();
  return {
    credential: {providerId: 'facebook.com', token, rawNonce} as const,
    socialInfo: withoutEmpty({
      fb_user_id: profile?.userID,
      first_name: profile?.firstName,
      last_name: profile?.lastName,
    }),
  };
}

async function onAppleButtonPress() {
  const answer = await appleSignIn.performRequest({scopes: ['fullName', 'email']});
  if (answer.type === 'cancelled') return undefined;
  const {identityToken, nonce, user, fullName} = answer;
  if (!identityToken) throw new Error('Apple Sign-In failed - no identify token returned');
  return {
    credential: {providerId: 'apple.com', token: identityToken, rawNonce: nonce} as const,
    socialInfo: withoutEmpty({
      apple_user_id: user,
      first_name: fullName?.givenName,
      last_name: fullName?.familyName,
    }),
  };
}

export const providers = {
  Google: {
    name: 'Google',
    errorId: ErrorIds.useSocialSignInHandleGoggleSignInFailed,
    ask: onGoogleButtonPress,
    isHeld: false,
  },
  Facebook: {
    name: 'Facebook',
    errorId: ErrorIds.useSocialSignInHandleFacebookSignInFailed,
    ask: onFacebookButtonPress,
    isHeld: true,
  },
  Apple: {
    name: 'Apple',
    errorId: ErrorIds.useSocialSignInHandleAppleSignInFailed,
    ask: onAppleButtonPress,
    isHeld: true,
  },
} satisfies Record<string, Provider>;
