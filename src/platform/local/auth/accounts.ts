import {sha256} from '@noble/hashes/sha2.js';
import {bytesToHex, utf8ToBytes} from '@noble/hashes/utils.js';
import {v4 as uuid} from 'uuid';

import {demoAccounts} from '#demo/accounts';

import {clock} from '../../clock/clock';
import {createMemoryBackedStore} from '../../keyValueStore/createMemoryBackedStore';
import {parseKept} from '../../keyValueStore/parseKept';

export type Account = {
  uid: string;
  isAnonymous: boolean;
  displayName: string | null;
  email: string | null;
  /** Absent while somebody may only have claimed the address. */
  isEmailProven?: boolean;
  photoUrl: string | null;
  /** Identity at each linked provider. */
  providers: Record<string, string>;
  passwordDigest?: string;
  createdAt: number;
  lastSignInAt: number;
};

type NewAccount = Partial<Omit<Account, 'passwordDigest'>> & {password?: string};

const CUSTOM_TOKEN_LIFE = 60 * 60 * 1000;
const ID_TOKEN_LIFE = 60 * 60 * 1000;

// The server's side: outlives the app's own data, as accounts outlive a reinstall.
const store = createMemoryBackedStore('local-server.accounts');

const read = <Value>(key: string) => parseKept<Value>(store.getString(key));

export const digestPassword = (uid: string, password: string) =>
  bytesToHex(sha256(utf8ToBytes(`${uid}:${password}`)));

export const accounts = {
  get: (uid: string) => read<Account>(`account:${uid}`),
  all: () =>
    store
      .getAllKeys()
      .filter(key => key.startsWith('account:'))
      .flatMap(key => read<Account>(key) ?? []),
  byEmail: (email: string) =>
    accounts.all().find(account => account.email?.toLowerCase() === email.toLowerCase()),
  byIdentity: (providerId: string, identity: string) =>
    accounts.all().find(account => account.providers[providerId] === identity),
  save(account: Account) {
    store.set(`account:${account.uid}`, JSON.stringify(account));
    return account;
  },
  create({password, ...fields}: NewAccount = {}): Account {
    const now = clock.now();
    const uid = fields.uid ?? uuid().replaceAll('-', '').slice(0, 28);
    return accounts.save({
      isAnonymous: Object.keys(fields.providers ?? {}).length === 0,
      displayName: null,
      email: null,
      photoUrl: null,
      providers: {},
      createdAt: now,
      lastSignInAt: now,
      ...fields,
      uid,
      passwordDigest: password === undefined ? undefined : digestPassword(uid, password),
    });
  },
  remove: (uid: string) => store.remove(`account:${uid}`),
  /** Back to the accounts that exist from the start. */
  reset() {
    store.clearAll();
    addDemoAccounts();
  },
};

const DAY = 24 * 60 * 60 * 1000;

function addDemoAccounts() {
  for (const {uid, email, displayName, password, providers, createdDaysAgo} of Object.values(demoAccounts)) {
    const createdAt = clock.now() - createdDaysAgo * DAY;
    accounts.create({uid, email, isEmailProven: true, displayName, password, providers, createdAt});
  }
  store.set('hasDemoAccounts', true);
}

// Once: an account that was deleted stays deleted.
if (!store.getBoolean('hasDemoAccounts')) addDemoAccounts();

type Token = {uid: string; expiresAt: number; isForGuest: boolean};

/** Tokens are random texts that only the server can look up. */
const issue = (kind: string, uid: string, life: number, isForGuest = false) => {
  const token = `${kind}.${uuid()}`;
  const expiresAt = clock.now() + life;
  store.set(`token:${token}`, JSON.stringify({uid, expiresAt, isForGuest} satisfies Token));
  return token;
};

export const tokens = {
  createCustomToken: (uid: string, life = CUSTOM_TOKEN_LIFE) => issue('custom', uid, life),
  createGuestToken: (uid: string) => issue('custom', uid, CUSTOM_TOKEN_LIFE, true),
  createIdToken: (uid: string) => issue('id', uid, ID_TOKEN_LIFE),
  find(kind: 'custom' | 'id', token: string): (Token & {isExpired: boolean}) | undefined {
    const found = token.startsWith(`${kind}.`) ? read<Token>(`token:${token}`) : undefined;
    return found && {...found, isExpired: found.expiresAt <= clock.now()};
  },
  dropExpired() {
    for (const key of store.getAllKeys())
      if (key.startsWith('token:') && (read<Token>(key)?.expiresAt ?? 0) <= clock.now()) store.remove(key);
  },
};
