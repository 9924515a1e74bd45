import {authService} from '#/platform/services';

import {isDeadPayload, restoreEntries} from './restoreEntries';
import {fingerprintOf, judgeRestoreSlot, readRestoreSlot} from './restoreSlot';

/** For the tester menu. */
export async function readRestoreSlotDiagnostics() {
  const slot = await readRestoreSlot();
  const state = judgeRestoreSlot(slot, authService.currentUser()?.uid);
  if (slot.content !== 'payload') return {slot: state, uid: null, confirmed: false, dead: false};
  const {payload} = slot;
  const {pending, confirmed} = restoreEntries;
  return {
    slot: state,
    uid: payload.uid,
    confirmed: pending.read() === undefined && confirmed.read() === fingerprintOf(payload),
    dead: isDeadPayload(payload),
  };
}
