import {type FirebaseApp} from 'firebase/app';
import {
  type AuthError,
  browserLocalPersistence,
  indexedDBLocalPersistence,
  initializeAuth,
  OAuthProvider,
} from 'firebase/auth';

export * from 'firebase/auth';

/** Without what pop-ups need: some browsers would load it before the viewer is known. */
export const getAuth = (app: FirebaseApp) =>
  initializeAuth(app, {persistence: [indexedDBLocalPersistence, browserLocalPersistence]});

export const credentialFromError = (error: unknown) =>
  OAuthProvider.credentialFromError(error as AuthError) ?? undefined;
