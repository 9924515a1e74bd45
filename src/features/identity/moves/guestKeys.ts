import {isAndroidReinstallRestoreEnabled} from '#/analytics/remoteConfig/remoteConfigGetters';
import {getIdTokenWithTimeout} from '#/core/auth/getIdTokenWithTimeout';
import {ONE_SECOND_IN_MS} from '#/core/constants/time';
import {clock} from '#/platform/clock/clock';
import {authService} from '#/platform/services';

import {blockstoreDelete, blockstoreRetrieve, blockstoreStore} from '../restore/blockstore';
import {createSecret} from '../restore/persistRestoreKeys';
import {registerSecret} from '../restore/registerSecret';
import {readRestoreSlot} from '../restore/restoreSlot';
import {requestSession} from '../restore/tryRestoreAndroidSession';

/** What speaks for a guest who was left. The token lives for an hour, the secret gives another one. */
type GuestKeys = {token: string; secret?: string};

const TIMEOUT_MS = 10 * ONE_SECOND_IN_MS;
const entryOf = (uid: string) => `com.tornivelas.guest.v1.${uid}`;

/** Those that the device had no room for. */
const unsaved = new Map<string, GuestKeys>();

async function save(uid: string, keys: GuestKeys) {
  const isSaved = (await blockstoreStore(entryOf(uid), JSON.stringify(keys))) !== null;
  if (isSaved) unsaved.delete(uid);
  else unsaved.set(uid, keys);
}

/** What has followed meanwhile, or was deleted, leaves no key behind. */
async function replace(uid: string, keys: GuestKeys) {
  if (await guestKeys.read(uid)) await save(uid, keys);
}

export const guestKeys = {
  /** While the guest is still signed in. */
  async keep(uid: string) {
    const [token, slot] = await Promise.all([getIdTokenWithTimeout(true), readRestoreSlot()]);
    const isOwn = slot.content === 'payload' && slot.payload.uid === uid;
    if (token) await save(uid, {token, secret: isOwn ? slot.payload.secret : undefined});
  },

  async read(uid: string) {
    const known = unsaved.get(uid);
    if (known) return known;
    const entry = await blockstoreRetrieve(entryOf(uid));
    if (!entry.ok) throw new Error("A guest's keys can't be read");
    return entry.value === null ? undefined : (JSON.parse(entry.value) as GuestKeys);
  },

  /** Nothing when nobody lets the guest in any more. */
  async renewToken(uid: string) {
    const secret = (await guestKeys.read(uid))?.secret;
    if (!secret) return undefined;
    const {outcome} = await requestSession({uid, secret}, clock.monotonicNow() + TIMEOUT_MS);
    if (outcome.status === 'miss') return undefined;
    if (outcome.status === 'unavailable') throw new Error("A guest's token can't be renewed now");
    const {idToken: token} = await authService.readCustomToken(outcome.customToken);
    await replace(uid, {token, secret});
    return token;
  },

  /** For a longer wait than the token lives. The restore slot may have held somebody else's secret. */
  async addSecret(uid: string) {
    const keys = await guestKeys.read(uid);
    if (!keys || keys.secret || !isAndroidReinstallRestoreEnabled()) return;
    const secret = createSecret();
    if (await registerSecret(secret, keys.token, () => false)) await replace(uid, {...keys, secret});
  },

  forget(uid: string) {
    unsaved.delete(uid);
    void blockstoreDelete(entryOf(uid));
  },
};
