import {v4 as uuid} from 'uuid';

import {getIdTokenWithTimeout} from '#/core/auth/getIdTokenWithTimeout';
import {ErrorIds} from '#/core/constants/ErrorIds';
import {clock} from '#/platform/clock/clock';
import {crashReporter} from '#/platform/crashReporter/crashReporter';
import {authService} from '#/platform/services';

import {blockstoreStore, RETRY_PAUSE_MS} from './blockstore';
import {registerSecret} from './registerSecret';
import {restoreEntries} from './restoreEntries';
import {BLOCKSTORE_RESTORE_KEY, fingerprintOf, readRestoreSlot} from './restoreSlot';
import {queueSlotWork, watchForClears} from './slotWork';

/** `stored` is true when the backup keeps the entry too, null when nothing was written. */
export type PersistResult = {stored: boolean | null; registered: boolean};

export const persistRestoreKeys = () => queueSlotWork(runPersist);

const currentUid = () => authService.currentUser()?.uid;
export const createSecret = () => (uuid() + uuid()).replaceAll('-', '');

async function getFreshToken() {
  try {
    return await getIdTokenWithTimeout(true);
  } catch (error) {
    crashReporter.recordError(error, ErrorIds.androidSessionRestoreFailed);
    return undefined;
  }
}

/** Gives the signed-in account a new secret, first at the server, then in the slot. */
export async function runPersist(): Promise<PersistResult> {
  const isCleared = watchForClears();
  const uid = currentUid();
  const token = await getFreshToken();
  if (!token || !uid || currentUid() !== uid) return {stored: null, registered: false};

  const slot = await readRestoreSlot();
  const previous = slot.content === 'payload' && slot.payload.uid === uid ? slot.payload : undefined;
  const payload = {uid, secret: createSecret()};
  const {pending, confirmed} = restoreEntries;
  function end(stored: boolean | null, registered: boolean, recovery = 'none'): PersistResult {
    pending.remove();
    crashReporter.log(
      `android_restore_persist uid=${uid} registered=${registered} stored=${stored} recovery=${recovery}`,
    );
    return {stored, registered};
  }

  if (isCleared()) return end(null, false);
  pending.save(fingerprintOf(payload));
  // From here on the server may know another secret than the slot holds.
  confirmed.remove();
  if (!(await registerSecret(payload.secret, token, isCleared))) return end(null, false);
  if (isCleared()) return end(null, true);

  const write = () => blockstoreStore(BLOCKSTORE_RESTORE_KEY, JSON.stringify(payload));
  let stored = await write();
  if (stored === null && !isCleared()) {
    await clock.sleep(RETRY_PAUSE_MS);
    stored = await write();
  }
  if (isCleared()) return end(null, true);
  if (stored !== null) {
    confirmed.save(fingerprintOf(payload));
    return end(stored, true);
  }

  crashReporter.recordError(
    new Error('blockstore write failed after register'),
    ErrorIds.androidSessionRestoreSlotWriteFailed,
  );
  if (!previous) return end(null, true);
  // The slot still holds the secret before: let the server accept it again.
  const isRecovered = await registerSecret(previous.secret, token, isCleared);
  if (isRecovered && !isCleared()) confirmed.save(fingerprintOf(previous));
  return end(null, true, isRecovered ? 'ok' : 'failed');
}

/** Lets the server know the secret that the slot holds already. */
export async function runReaffirm(payload: {uid: string; secret: string}) {
  const isCleared = watchForClears();
  const token = await getFreshToken();
  if (!token || currentUid() !== payload.uid) return;
  if (!(await registerSecret(payload.secret, token, isCleared)) || isCleared()) return;
  restoreEntries.confirmed.save(fingerprintOf(payload));
  restoreEntries.pending.remove();
}
