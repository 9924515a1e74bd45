import {
  type AuthCredential,
  AuthError,
  type AuthService,
  type AuthUser,
  type CredentialSignIn,
  type ProviderProfile,
} from '#/platform/auth/AuthService';

import * as sdk from './authSdk';
import {knownCredentials} from './knownCredentials';
import {readCustomToken} from './readCustomToken';

/** The app's interface over the hosted service's own client. `leave` is done while the account is still signed in. */
export function createHostedAuthService(auth: sdk.Auth, leave: () => Promise<void>): AuthService {
  const requireUser = () => {
    if (!auth.currentUser) throw new AuthError('auth/no-current-user');
    return auth.currentUser;
  };
  return {
    currentUser: () => auth.currentUser && toUser(auth.currentUser),
    onAuthStateChanged: listener => sdk.onAuthStateChanged(auth, user => listener(user && toUser(user))),
    signInAnonymously: () => ask(async () => toUser((await sdk.signInAnonymously(auth)).user)),
    signInWithCustomToken: token =>
      ask(async () => toUser((await sdk.signInWithCustomToken(auth, token)).user)),
    readCustomToken: token => readCustomToken(auth.app.options, token),
    signInWithCredential: credential =>
      ask(async () => toSignIn(await sdk.signInWithCredential(auth, toHostedCredential(credential)))),
    linkWithCredential: credential =>
      ask(async () => {
        try {
          return toSignIn(await sdk.linkWithCredential(requireUser(), toHostedCredential(credential)));
        } catch (error) {
          const next = sdk.credentialFromError(error);
          if (next && credential.providerId !== 'password') knownCredentials.set(credential.token, next);
          throw error;
        }
      }),
    fetchSignInMethodsForEmail: email => ask(() => sdk.fetchSignInMethodsForEmail(auth, email)),
    sendPasswordResetEmail: (email, options) => ask(() => sdk.sendPasswordResetEmail(auth, email, options)),
    getIdToken: forceRefresh => ask(async () => sdk.getIdToken(requireUser(), forceRefresh)),
    async signOut() {
      await leave();
      await ask(() => sdk.signOut(auth));
    },
  };
}

/** The client's error codes are the app's; its errors are of a class of their own. */
async function ask<Answer>(request: () => Promise<Answer>) {
  try {
    return await request();
  } catch (error) {
    const {code} = error as {code?: unknown};
    if (typeof code !== 'string' || !code.startsWith('auth/')) throw error;
    throw Object.assign(new AuthError(code as AuthError['code']), {cause: error});
  }
}

/** Each field by its name: the phone's client has getters, which a copy of the record leaves behind. */
function toUser({
  uid,
  isAnonymous,
  displayName,
  email,
  photoURL,
  providerData,
  metadata,
}: sdk.User): AuthUser {
  return {
    uid,
    isAnonymous,
    displayName,
    email,
    photoUrl: photoURL,
    providerIds: providerData.map(({providerId}) => providerId),
    createdAt: Date.parse(metadata.creationTime ?? ''),
    lastSignInAt: Date.parse(metadata.lastSignInTime ?? ''),
  };
}

function toSignIn(credential: sdk.UserCredential): CredentialSignIn {
  const {name, email, picture} = (sdk.getAdditionalUserInfo(credential)?.profile ?? {}) as ProviderProfile;
  return {
    user: toUser(credential.user),
    // One provider wraps the picture's address.
    profile: {name, email, picture: typeof picture === 'string' ? picture : undefined},
  };
}

function toHostedCredential(credential: AuthCredential): sdk.AuthCredential {
  const known = credential.providerId !== 'password' && knownCredentials.get(credential.token);
  if (known) return known;
  switch (credential.providerId) {
    case 'password':
      return sdk.EmailAuthProvider.credential(credential.email, credential.password);
    case 'google.com':
      return sdk.GoogleAuthProvider.credential(credential.token);
    // Its client on Android knows no nonce: it gives an access token.
    case 'facebook.com':
      return sdk.FacebookAuthProvider.credential(credential.token);
    case 'apple.com':
      return new sdk.OAuthProvider('apple.com').credential({
        idToken: credential.token,
        rawNonce: credential.rawNonce,
      });
  }
}
