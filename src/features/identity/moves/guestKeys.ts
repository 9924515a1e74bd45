import {getIdTokenWithTimeout} from '#/core/auth/getIdTokenWithTimeout';
import {ONE_SECOND_IN_MS} from '#/core/constants/time';
import {clock} from '#/platform/clock/clock';
import {createMemoryBackedStore} from '#/platform/keyValueStore/createMemoryBackedStore';
import {parseKept} from '#/platform/keyValueStore/parseKept';
import {authService} from '#/platform/services';

import {createSecret} from '../restore/persistRestoreKeys';
import {registerSecret} from '../restore/registerSecret';
import {readRestoreSlot} from '../restore/restoreSlot';
import {requestSession} from '../restore/tryRestoreAndroidSession';

/** What speaks for a guest who was left. The token lives for an hour, the secret gives another one. */
type GuestKeys = {token: string; secret?: string};

const TIMEOUT_MS = 10 * ONE_SECOND_IN_MS;

/** By the guest's id. Like the notes that need them they never leave the device. */
const store = createMemoryBackedStore('guests');

/** What has followed meanwhile, or was deleted, leaves no key behind. */
function replace(uid: string, keys: GuestKeys) {
  if (store.contains(uid)) guestKeys.save(uid, keys);
}

export const guestKeys = {
  /** While the guest is still signed in. */
  async ask(uid: string): Promise<GuestKeys> {
    const [token, slot] = await Promise.all([getIdTokenWithTimeout(true), readRestoreSlot()]);
    const isOwn = slot.content === 'payload' && slot.payload.uid === uid;
    if (!token) throw new Error('The guest was left before');
    return {token, secret: isOwn ? slot.payload.secret : undefined};
  },

  save: (uid: string, keys: GuestKeys) => store.set(uid, JSON.stringify(keys)),

  read: (uid: string) => parseKept<GuestKeys>(store.getString(uid)),

  /** Nothing when nobody lets the guest in any more. */
  async renewToken(uid: string) {
    const secret = guestKeys.read(uid)?.secret;
    if (!secret) return undefined;
    const {outcome} = await requestSession({uid, secret}, clock.monotonicNow() + TIMEOUT_MS);
    if (outcome.status === 'miss') return undefined;
    if (outcome.status === 'unavailable') throw new Error("A guest's token can't be renewed now");
    const {idToken: token} = await authService.readCustomToken(outcome.customToken);
    replace(uid, {token, secret});
    return token;
  },

  /** For a longer wait than the token lives. The restore slot may have held somebody else's secret. */
  async addSecret(uid: string) {
    const keys = guestKeys.read(uid);
    if (!keys || keys.secret) return;
    const secret = createSecret();
    if (await registerSecret(secret, keys.token, () => false)) replace(uid, {...keys, secret});
  },

  forget: (uid: string) => void store.remove(uid),
};
