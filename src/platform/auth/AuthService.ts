import type {Unsubscribe} from '../signal';

export type AuthUser = {
  uid: string;
  isAnonymous: boolean;
  displayName: string | null;
  email: string | null;
  photoUrl: string | null;
  /** Linked sign-in providers: "password", "google.com", "facebook.com", "apple.com". */
  providerIds: string[];
  createdAt: number;
  lastSignInAt: number;
};

export type AuthCredential =
  | {providerId: 'password'; email: string; password: string}
  | {providerId: 'google.com' | 'facebook.com' | 'apple.com'; token: string; rawNonce?: string};

/** What the provider tells of the person, beside the account. */
export type ProviderProfile = {name?: string; email?: string; picture?: string};
export type CredentialSignIn = {user: AuthUser; profile: ProviderProfile};

type AuthErrorCode =
  | 'auth/account-exists-with-different-credential'
  | 'auth/credential-already-in-use'
  | 'auth/custom-token-expired'
  | 'auth/email-already-in-use'
  | 'auth/invalid-credential'
  | 'auth/invalid-custom-token'
  | 'auth/invalid-email'
  | 'auth/invalid-user-token'
  | 'auth/network-request-failed'
  | 'auth/no-current-user'
  | 'auth/provider-already-linked'
  | 'auth/user-disabled'
  | 'auth/user-not-found'
  | 'auth/user-token-expired'
  | 'auth/wrong-password';

export class AuthError extends Error {
  override name = 'AuthError';
  constructor(readonly code: AuthErrorCode) {
    super(code);
  }
}

const REFUSALS: readonly string[] = [
  'auth/invalid-user-token',
  'auth/user-disabled',
  'auth/user-not-found',
  'auth/user-token-expired',
] satisfies AuthErrorCode[];

/** A fresh token was refused: the account was deleted, or others have ended its sessions. No answer is no refusal. */
export const isAccountRefused = (error: unknown) =>
  REFUSALS.includes((error as Partial<AuthError>).code ?? '');

/** An account that somebody has a token of, whoever is signed in here. */
export type TokenOwner = {
  uid: string;
  /** Accounts of the web site may have it in their user document only. */
  email: string | null;
  /** Lets the app ask in the account's name. */
  idToken: string;
  /** The token was made to bring a guest back to their own device. */
  isForGuest: boolean;
};

/**
 * The hosted sign-in service. One account is signed in at a time and stays so over restarts, in all tabs of a browser
 * alike. That it was deleted elsewhere shows only when it asks for a fresh token.
 */
export interface AuthService {
  currentUser(): AuthUser | null;
  /** Tells the present state soon after subscribing, then each change of the signed-in account. */
  onAuthStateChanged(listener: (user: AuthUser | null) => void): Unsubscribe;
  signInAnonymously(): Promise<AuthUser>;
  /** The present account stays signed in when the token is refused. */
  signInWithCustomToken(token: string): Promise<AuthUser>;
  /** Tells whose account a custom token opens. Signs nobody in. */
  readCustomToken(token: string): Promise<TokenOwner>;
  signInWithCredential(credential: AuthCredential): Promise<CredentialSignIn>;
  linkWithCredential(credential: AuthCredential): Promise<CredentialSignIn>;
  fetchSignInMethodsForEmail(email: string): Promise<string[]>;
  sendPasswordResetEmail(email: string, options: {url: string; handleCodeInApp: false}): Promise<void>;
  getIdToken(forceRefresh?: boolean): Promise<string>;
  signOut(): Promise<void>;
}
