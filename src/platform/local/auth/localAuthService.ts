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
import {documentControls} from '../documents/localDocuments';
import {accounts, digestPassword, tokens, type Account} from './accounts';
import {readIdentity} from './identityTokens';
import {oneTabAtATime} from './oneTabAtATime';

const ID_TOKEN_REUSE = 55 * 60 * 1000;

const device = createMemoryBackedStore('local-device.session');
const changed = createSignal<AuthUser | null>();
let signedIn: string | undefined = device.getString('uid');
let idToken: {uid: string; text: string; issuedAt: number} | undefined;

const toUser = ({providers, passwordDigest: _secret, ...account}: Account): AuthUser => ({
  ...account,
  providerIds: Object.keys(providers),
});

function currentUser() {
  const account = signedIn === undefined ? undefined : accounts.get(signedIn);
  return account ? toUser(account) : null;
}

function enter(account: Account) {
  const user = toUser(accounts.save({...account, lastSignInAt: clock.now()}));
  const isOther = signedIn !== user.uid;
  signedIn = user.uid;
  device.set('uid', user.uid);
  if (isOther) changed.emit(user);
  return user;
}

function requireNetwork() {
  if (!networkControls.isOnline) throw new AuthError('auth/network-request-failed');
}

function openCustomToken(token: string) {
  requireNetwork();
  const found = tokens.find('custom', token);
  if (!found) throw new AuthError('auth/invalid-custom-token');
  if (found.isExpired) throw new AuthError('auth/custom-token-expired');
  return accounts.get(found.uid) ?? accounts.create({uid: found.uid, isAnonymous: false});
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
  const linked = accounts.save({
    ...account,
    isAnonymous: false,
    email,
    providers: {...account.providers, password: email},
    passwordDigest: digestPassword(account.uid, password),
  });
  return {user: toUser(linked), profile: {email}};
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
      const known = accounts.get(signedIn ?? device.getString('uid') ?? '');
      return enter(known?.isAnonymous ? known : accounts.create());
    }),
  signInWithCustomToken: async token => enter(openCustomToken(token)),
  async readCustomToken(token) {
    const {uid, email} = openCustomToken(token);
    const document = await documentControls.get(`users/${uid}`);
    return {uid, email: email ?? (document?.email as string) ?? null, idToken: tokens.createIdToken(uid)};
  },
  async signInWithCredential(credential) {
    requireNetwork();
    if (credential.providerId === 'password')
      return signInWithPassword(credential.email, credential.password);
    const {id, ...profile} = readIdentity(credential.token);
    const account =
      accounts.byIdentity(credential.providerId, id) ??
      accounts.create({
        providers: {[credential.providerId]: id},
        email: profile.email ?? null,
        displayName: profile.name ?? null,
        photoUrl: profile.picture ?? null,
      });
    return {user: enter(account), profile};
  },
  async linkWithCredential(credential: AuthCredential) {
    requireNetwork();
    const account = signedIn === undefined ? undefined : accounts.get(signedIn);
    if (!account) throw new AuthError('auth/no-current-user');
    if (account.providers[credential.providerId]) throw new AuthError('auth/provider-already-linked');
    if (credential.providerId === 'password')
      return linkPassword(account, credential.email, credential.password);
    const {id, ...profile} = readIdentity(credential.token);
    if (accounts.byIdentity(credential.providerId, id)) throw new AuthError('auth/credential-already-in-use');
    const linked = accounts.save({
      ...account,
      isAnonymous: false,
      email: account.email ?? profile.email ?? null,
      displayName: account.displayName ?? profile.name ?? null,
      photoUrl: account.photoUrl ?? profile.picture ?? null,
      providers: {...account.providers, [credential.providerId]: id},
    });
    return {user: toUser(linked), profile};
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
    const user = currentUser();
    if (!user) throw new AuthError('auth/no-current-user');
    const isFresh = idToken?.uid === user.uid && clock.now() - idToken.issuedAt < ID_TOKEN_REUSE;
    if (idToken && isFresh && !forceRefresh) return idToken.text;
    requireNetwork();
    tokens.dropExpired();
    idToken = {uid: user.uid, text: tokens.createIdToken(user.uid), issuedAt: clock.now()};
    return idToken.text;
  },
  async signOut() {
    if (signedIn === undefined) return;
    signedIn = undefined;
    idToken = undefined;
    device.remove('uid');
    changed.emit(null);
  },
};

/** Forgets who is signed in on this device, as a reinstall does; the accounts stay. */
export function forgetLocalSession() {
  signedIn = undefined;
  idToken = undefined;
  device.clearAll();
}
