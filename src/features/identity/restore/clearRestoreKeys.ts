import {isAndroidReinstallRestoreEnabled} from '#/analytics/remoteConfig/remoteConfigGetters';
import {ErrorIds} from '#/core/constants/ErrorIds';
import {ONE_SECOND_IN_MS} from '#/core/constants/time';
import {within} from '#/platform/clock/within';
import {crashReporter} from '#/platform/crashReporter/crashReporter';
import {authService} from '#/platform/services';

import {blockstoreDelete} from './blockstore';
import {
  hasRestoreEntries,
  isDeadPayload,
  readUnfinishedClears,
  restoreEntries,
  saveUnfinishedClears,
} from './restoreEntries';
import {BLOCKSTORE_RESTORE_KEY, fingerprintOf, judgeRestoreSlot, readRestoreSlot} from './restoreSlot';
import {announceClear, queueSlotWork} from './slotWork';

const LONGEST_WAIT_MS = 3 * ONE_SECOND_IN_MS;
/** Stands in the list for an account that nobody knows any more. */
const UNKNOWN_UID = '?';

/**
 * Forgets what would bring an account back after a reinstall: that of `uid`, else of the signed-in one. Never
 * fails. What takes longer than a few seconds goes on without the caller, at the next start if need be.
 */
export async function clearRestoreKeys({force = false, uid}: {force?: boolean; uid?: string} = {}) {
  announceClear();
  if (!force && !isAndroidReinstallRestoreEnabled() && !hasRestoreEntries()) return;
  const target = uid ?? authService.currentUser()?.uid ?? UNKNOWN_UID;
  const uids = [...readUnfinishedClears().filter(other => other !== target), target];
  saveUnfinishedClears(uids);
  restoreEntries.pending.remove();
  restoreEntries.confirmed.remove();
  restoreEntries.restoredUid.remove();
  restoreEntries.unanswered.remove();
  await within(
    LONGEST_WAIT_MS,
    queueSlotWork(() => runClear(uids)),
  );
}

/** For accounts that keep no slot of their own. */
export const resumeUnfinishedClear = () => queueSlotWork(() => runClear(readUnfinishedClears()));

export async function runClear(uids: readonly string[]) {
  if (!uids.length) return;
  try {
    await clearSlot(uids);
  } catch (error) {
    crashReporter.recordError(error, ErrorIds.androidSessionRestoreFailed);
  }
}

async function clearSlot(uids: readonly string[]) {
  const slot = await readRestoreSlot();
  const payload = slot.content === 'payload' ? slot.payload : undefined;
  const uid = uids.find(each => each === payload?.uid) ?? uids.find(each => each !== UNKNOWN_UID);
  const state = judgeRestoreSlot(slot, uid);
  const log = (action: string) =>
    crashReporter.log(
      `android_restore_clear slot=${state} uid_tail=${uid?.slice(-6) ?? 'none'} action=${action}`,
    );
  const finish = () => saveUnfinishedClears(readUnfinishedClears().filter(each => !uids.includes(each)));

  if (state === 'unreadable') return log('retry');
  if (payload && state === 'foreign' && uid && !isDeadPayload(payload)) {
    finish();
    return log('preserve');
  }
  // The slot is replaced later even if it can't be deleted now.
  if (payload && state === 'self') restoreEntries.dead.save(fingerprintOf(payload));
  const isDeleted = await blockstoreDelete(BLOCKSTORE_RESTORE_KEY);
  if (isDeleted || state === 'empty') finish();
  log(`delete deleted=${isDeleted}`);
}
