import {appleAuthAndroid} from '@invertase/react-native-apple-authentication';

import {type AppleSignIn} from '#/platform/auth/providerClients';
import {setting} from '#/platform/settings/settings';

import {firebaseApp} from '../firebase/firebaseApp';
import {readClaims} from './readClaims';

const clientId = setting('APPLE_SERVICE_ID');

/** Apple has no client for Android: its page opens in a window of the app. */
export const appleSignIn: AppleSignIn = {
  isSupported: clientId !== '' && appleAuthAndroid.isSupported,
  async performRequest() {
    // The page that the project's console names for Apple. The window closes before it opens.
    const redirectUri = `https://${firebaseApp.options.projectId}.firebaseapp.com/__/auth/handler`;
    appleAuthAndroid.configure({clientId, redirectUri});
    try {
      const {id_token: identityToken = null, nonce = '', user} = await appleAuthAndroid.signIn();
      const {firstName: givenName = null, lastName: familyName = null} = user?.name ?? {};
      return {
        type: 'success',
        identityToken,
        nonce,
        user: identityToken && (readClaims(identityToken).sub as string),
        fullName: {givenName, familyName},
      };
    } catch (error) {
      // It says so in the message; the code is the same for all failures.
      if ((error as Error).message === appleAuthAndroid.Error.SIGNIN_CANCELLED) return {type: 'cancelled'};
      throw error;
    }
  },
};
