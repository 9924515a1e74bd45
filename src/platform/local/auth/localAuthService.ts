import {
  AuthError,
  type AuthCredential,
  type AuthService,
  type AuthUser,
  type CredentialSignIn,
} from '../../auth/AuthService';
import {clock} from '../../clock/clock';
import {createMemoryBackedStore} from '../../keyValueStore/createMemoryBackedStore';
import {networkControls} from '../../network/network';
import {createSignal} from '../../signal';
import {otherWindows} from '../../window/otherWindows';
import {documentControls} from '../documents/localDocuments';
import {accounts, digestPassword, tokens, type Account} from './accounts';
import {provesEmail, readIdentity} from './identityTokens';
import {oneTabAtATime} from './oneTabAtATime';

const ID_TOKEN_REUSE = 55 * 60 * 1000;

const device = createMemoryBackedStore('local-device.session');
const changed = createSignal<AuthUser | null>();
/** As the device knows it: whether it still exists the server is asked with the next fresh token. */
let signedIn = findOnDevice();
let idToken: {uid: string; text: string; issuedAt: number} | undefined;

function findOnDevice() {
  const uid = device.getString('uid');
  return uid === undefined ? undefined : accounts.get(uid);
}

const toUser = ({
  providers,
  passwordDigest: _secret,
  isEmailProven: _proof,
  ...account
}: Account): AuthUser => ({
  ...account,
  providerIds: Object.keys(providers),
});

const currentUser = () => (signedIn ? toUser(signedIn) : null);

function follow(account: Account | undefined) {
  const isOther = signedIn?.uid !== account?.uid;
  signedIn = account;
  if (isOther) changed.emit(currentUser());
}

function enter(account: Account) {
  device.set('uid', account.uid);
  const entered = accounts.save({...account, lastSignInAt: clock.now()});
  follow(entered);
  return toUser(entered);
}

function leave() {
  idToken = undefined;
  device.remove('uid');
  follow(undefined);
}

otherWindows.onWrite(key => {
  if (key === 'uid') follow(findOnDevice());
});

/** Whoever isn't known to the server any more is signed out. */
function requireAccount() {
  if (!signedIn) throw new AuthError('auth/no-current-user');
  const account = accounts.get(signedIn.uid);
  if (account) return account;
  leave();
  throw new AuthError('auth/user-token-expired');
}

function requireNetwork() {
  if (!networkControls.isOnline) throw new AuthError('auth/network-request-failed');
}

function openCustomToken(token: string) {
  requireNetwork();
  const found = tokens.find('custom', token);
  if (!found) throw new AuthError('auth/invalid-custom-token');
  if (found.isExpired) throw new AuthError('auth/custom-token-expired');
  const account = accounts.get(found.uid) ?? accounts.create({uid: found.uid, isAnonymous: false});
  return {account, isForGuest: found.isForGuest};
}

const isEmail = (text: string) => /^[^\s@]+@[^\s@]+\.[^\s@]+$/.test(text);

function signInWithPassword(email: string, password: string): CredentialSignIn {
  if (!isEmail(email)) throw new AuthError('auth/invalid-email');
  const account = accounts.byEmail(email);
  if (!account) throw new AuthError('auth/user-not-found');
  if (account.passwordDigest !== digestPassword(account.uid, password))
    throw new AuthError('auth/wrong-password');
  return {user: enter(account), profile: {email}};
}

function linkPassword(account: Account, email: string, password: string): CredentialSignIn {
  if (!isEmail(email)) throw new AuthError('auth/invalid-email');
  const owner = accounts.byEmail(email);
  if (owner && owner.uid !== account.uid) throw new AuthError('auth/email-already-in-use');
  signedIn = accounts.save({
    ...account,
    isAnonymous: false,
    email,
    isEmailProven: account.isEmailProven && account.email === email,
    providers: {...account.providers, password: email},
    passwordDigest: digestPassword(account.uid, password),
  });
  return {user: toUser(signedIn), profile: {email}};
}

/** An address has one account: who proves that it is theirs gets it, and the ways in of those go who only claimed it. */
function claimAccount(providerId: string, id: string, email = '') {
  const account = accounts.byEmail(email);
  if (!account) return undefined;
  if (!provesEmail(providerId)) throw new AuthError('auth/account-exists-with-different-credential');
  const {providers, passwordDigest} = account.isEmailProven ? account : {providers: {}};
  return {...account, isEmailProven: true, providers: {...providers, [providerId]: id}, passwordDigest};
}

export const localAuthService: AuthService = {
  currentUser,
  onAuthStateChanged(listener) {
    const unsubscribe = changed.subscribe(listener);
    let isWaiting = true;
    void Promise.resolve().then(() => isWaiting && listener(currentUser()));
    return () => {
      isWaiting = false;
      unsubscribe();
    };
  },
  signInAnonymously: () =>
    oneTabAtATime(() => {
      requireNetwork();
      const known = signedIn ?? findOnDevice();
      if (!known?.isAnonymous) return enter(accounts.create());
      follow(known);
      return toUser(known);
    }),
  signInWithCustomToken: async token => enter(openCustomToken(token).account),
  async readCustomToken(token) {
    const {account, isForGuest} = openCustomToken(token);
    const {uid, isAnonymous} = account;
    // Guests can write any address into theirs.
    const document = isAnonymous ? null : await documentControls.get(`users/${uid}`);
    const email = account.email ?? (document?.email as string) ?? null;
    return {uid, email, idToken: tokens.createIdToken(uid), isForGuest};
  },
  async signInWithCredential(credential) {
    requireNetwork();
    if (credential.providerId === 'password')
      return signInWithPassword(credential.email, credential.password);
    const {id, ...profile} = readIdentity(credential.token);
    const account =
      accounts.byIdentity(credential.providerId, id) ??
      claimAccount(credential.providerId, id, profile.email) ??
      accounts.create({
        providers: {[credential.providerId]: id},
        email: profile.email ?? null,
        isEmailProven: provesEmail(credential.providerId),
        displayName: profile.name ?? null,
        photoUrl: profile.picture ?? null,
      });
    return {user: enter(account), profile};
  },
  async linkWithCredential(credential: AuthCredential) {
    requireNetwork();
    const account = requireAccount();
    if (account.providers[credential.providerId]) throw new AuthError('auth/provider-already-linked');
    if (credential.providerId === 'password')
      return linkPassword(account, credential.email, credential.password);
    const {id, ...profile} = readIdentity(credential.token);
    if (accounts.byIdentity(credential.providerId, id)) throw new AuthError('auth/credential-already-in-use');
    const namesake = accounts.byEmail(profile.email ?? '');
    if (namesake && namesake.uid !== account.uid) throw new AuthError('auth/email-already-in-use');
    const email = account.email ?? profile.email ?? null;
    signedIn = accounts.save({
      ...account,
      isAnonymous: false,
      email,
      isEmailProven: account.isEmailProven || (provesEmail(credential.providerId) && email === profile.email),
      displayName: account.displayName ?? profile.name ?? null,
      photoUrl: account.photoUrl ?? profile.picture ?? null,
      providers: {...account.providers, [credential.providerId]: id},
    });
    return {user: toUser(signedIn), profile};
  },
  async fetchSignInMethodsForEmail(email) {
    requireNetwork();
    if (!isEmail(email)) throw new AuthError('auth/invalid-email');
    return Object.keys(accounts.byEmail(email)?.providers ?? {});
  },
  async sendPasswordResetEmail(email) {
    requireNetwork();
    if (!isEmail(email)) throw new AuthError('auth/invalid-email');
    if (!accounts.byEmail(email)) throw new AuthError('auth/user-not-found');
  },
  async getIdToken(forceRefresh = false) {
    const isFresh =
      idToken && idToken.uid === signedIn?.uid && clock.now() - idToken.issuedAt < ID_TOKEN_REUSE;
    if (idToken && isFresh && !forceRefresh) return idToken.text;
    if (signedIn) requireNetwork();
    const {uid} = requireAccount();
    tokens.dropExpired();
    idToken = {uid, text: tokens.createIdToken(uid), issuedAt: clock.now()};
    return idToken.text;
  },
  signOut: async () => leave(),
};

/** Forgets who is signed in on this device, as a reinstall does; the accounts stay. */
export function forgetLocalSession() {
  signedIn = undefined;
  idToken = undefined;
  device.clearAll();
}
