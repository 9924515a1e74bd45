import {initializeApp} from 'firebase/app';
import {
  type Auth,
  type AuthError,
  type AuthProvider,
  browserPopupRedirectResolver,
  connectAuthEmulator,
  getAdditionalUserInfo,
  initializeAuth,
  inMemoryPersistence,
  linkWithPopup,
  OAuthProvider,
  signInAnonymously,
  type UserCredential,
} from 'firebase/auth';

import {setting} from '#/platform/settings/settings';

import {firebaseApp} from '../firebase/firebaseApp';
import {type AuthCredential} from './authSdk';
import {knownCredentials} from './knownCredentials';

let opened: Auth | undefined;

/** Phones load what windows need at once: later they would take the window for an unwanted one. */
export function openPopUpAuth() {
  if (opened) return opened;
  const auth = initializeAuth(initializeApp(firebaseApp.options, 'popUp'), {
    persistence: inMemoryPersistence,
    popupRedirectResolver: browserPopupRedirectResolver,
  });
  const emulator = setting('FIREBASE_AUTH_EMULATOR_HOST');
  if (emulator) connectAuthEmulator(auth, `http://${emulator}`, {disableWarnings: true});
  return (opened = auth);
}

const leaving = ['auth/popup-closed-by-user', 'auth/cancelled-popup-request', 'auth/user-cancelled'];

/**
 * The provider's sheet. Nothing when the viewer leaves it. The client gives an identity only to an account, but
 * the app has yet to decide to which: one of the moment takes it, and is gone before the answer.
 */
export async function askInPopUp(provider: AuthProvider) {
  const {user} = await signInAnonymously(openPopUpAuth());
  try {
    const answer = await linkWithPopup(user, provider).catch((error: AuthError) => {
      // Somebody has an account with it; what the provider said comes all the same.
      if (OAuthProvider.credentialFromError(error))
        return {...error.customData, user} as unknown as UserCredential;
      throw error;
    });
    const credential = OAuthProvider.credentialFromResult(answer);
    const token = credential?.idToken ?? credential?.accessToken ?? null;
    if (credential && token) knownCredentials.set(token, credential as unknown as AuthCredential);
    return {
      token,
      profile: (getAdditionalUserInfo(answer)?.profile ?? {}) as Record<string, string | undefined>,
    };
  } catch (error) {
    if (leaving.includes((error as AuthError).code)) return undefined;
    throw error;
  } finally {
    await user.delete();
  }
}
