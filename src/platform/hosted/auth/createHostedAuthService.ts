import {
  type AuthCredential,
  AuthError,
  type AuthService,
  type AuthUser,
  type CredentialSignIn,
  type ProviderProfile,
} from '#/platform/auth/AuthService';

import * as sdk from './authSdk';

/** The app's interface over the hosted service's own client. Its error codes are the same. */
export function createHostedAuthService(auth: sdk.Auth): AuthService {
  const requireUser = () => {
    if (!auth.currentUser) throw new AuthError('auth/no-current-user');
    return auth.currentUser;
  };
  return {
    currentUser: () => auth.currentUser && toUser(auth.currentUser),
    onAuthStateChanged: listener => sdk.onAuthStateChanged(auth, user => listener(user && toUser(user))),
    signInAnonymously: async () => toUser((await sdk.signInAnonymously(auth)).user),
    signInWithCustomToken: async token => toUser((await sdk.signInWithCustomToken(auth, token)).user),
    signInWithCredential: async credential =>
      toSignIn(await sdk.signInWithCredential(auth, toHostedCredential(credential))),
    linkWithCredential: async credential =>
      toSignIn(await sdk.linkWithCredential(requireUser(), toHostedCredential(credential))),
    fetchSignInMethodsForEmail: email => sdk.fetchSignInMethodsForEmail(auth, email),
    sendPasswordResetEmail: (email, options) => sdk.sendPasswordResetEmail(auth, email, options),
    getIdToken: async forceRefresh => sdk.getIdToken(requireUser(), forceRefresh),
    signOut: () => sdk.signOut(auth),
  };
}

function toUser({metadata, photoURL, providerData, ...user}: sdk.User): AuthUser {
  const {uid, isAnonymous, displayName, email} = user;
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
