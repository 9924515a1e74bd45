import {isAndroidReinstallRestoreEnabled} from '#/analytics/remoteConfig/remoteConfigGetters';
import {ErrorIds} from '#/core/constants/ErrorIds';
import {blockStore} from '#/platform/blockStore/blockStore';
import {crashReporter} from '#/platform/crashReporter/crashReporter';
import {authService} from '#/platform/services';

import {runClear} from './clearRestoreKeys';
import {runPersist, runReaffirm} from './persistRestoreKeys';
import {isDeadPayload, readUnfinishedClears, restoreEntries} from './restoreEntries';
import {fingerprintOf, judgeRestoreSlot, readRestoreSlot} from './restoreSlot';
import {queueSlotWork} from './slotWork';

type Reason = 'fresh_anon' | 'after_restore' | 'after_sign_out' | 'backfill' | 'after_reset' | 'after_switch';

/**
 * Sees to it that the restore slot leads back to the signed-in account. `leftUid` is the account that an
 * "after_switch" has left: its slot may be taken over, as that of any other account may not.
 */
export async function ensureRestoreKeys(reason: Reason, leftUid?: string) {
  if (!blockStore || !isAndroidReinstallRestoreEnabled() || !authService.currentUser()) return;
  try {
    await queueSlotWork(() => keepInStep(reason, leftUid));
  } catch (error) {
    crashReporter.recordError(error, ErrorIds.androidSessionRestoreFailed);
  }
}

async function keepInStep(reason: Reason, leftUid?: string): Promise<unknown> {
  const uid = authService.currentUser()?.uid;
  if (!uid) return undefined;
  const log = (text: string) => crashReporter.log(`android_restore_ensure reason=${reason} ${text}`);

  const unfinished = readUnfinishedClears();
  if (unfinished.length) {
    log('slot=clear_unfinished action=resume');
    return runClear(unfinished);
  }

  const slot = await readRestoreSlot();
  if (slot.content === 'unreadable') return log('slot=unreadable');
  if (slot.content === 'empty') {
    log('slot=empty action=persist');
    return runPersist();
  }
  if (slot.content === 'corrupt') {
    log('slot=corrupt action=persist');
    crashReporter.recordError(
      new Error(`corrupt restore slot len=${slot.length}`),
      ErrorIds.androidSessionRestoreCorruptSlotFailed,
    );
    return runPersist();
  }

  const {payload} = slot;
  if (isDeadPayload(payload)) {
    log('slot=dead action=claim');
    return runPersist();
  }
  restoreEntries.dead.remove();
  if (judgeRestoreSlot(slot, uid) === 'foreign') {
    const isLeft = reason === 'fresh_anon' || (reason === 'after_switch' && payload.uid === leftUid);
    log(`slot=foreign action=${isLeft ? 'claim' : 'preserve'}`);
    return isLeft ? runPersist() : undefined;
  }
  if (reason === 'after_restore') {
    log('slot=self action=rotate');
    return runPersist();
  }
  const {pending, confirmed} = restoreEntries;
  if (pending.read() === undefined && confirmed.read() === fingerprintOf(payload)) {
    return log('slot=confirmed');
  }
  log('slot=self action=reaffirm');
  return runReaffirm(payload);
}
