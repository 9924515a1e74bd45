import {getState} from '#/core/store/appStore';
import {clearRestoreKeys} from '#/features/identity/restore/clearRestoreKeys';
import {persistRestoreKeys} from '#/features/identity/restore/persistRestoreKeys';
import {readRestoreSlotDiagnostics} from '#/features/identity/restore/readRestoreSlotDiagnostics';
import {readRestoreSlot} from '#/features/identity/restore/restoreSlot';
import {tryRestoreAndroidSession} from '#/features/identity/restore/tryRestoreAndroidSession';
import {showSystemAlert} from '#/platform/alert/systemAlert';
import {clock} from '#/platform/clock/clock';
import {authService} from '#/platform/services';
import {selectorUser} from '#/state/profile/userSelectors';

/** A clear that takes longer than this may still be under way. */
const LONGEST_SETTLED_CLEAR_MS = 2850;

const getSessionUid = () => authService.currentUser()?.uid;

async function storeKeys() {
  const uid = getSessionUid();
  if (!uid) return 'store SKIPPED: no Firebase auth session yet';
  const {registered, stored} = await persistRestoreKeys();
  const userId = selectorUser(getState())?.userId;
  const warning = userId && userId !== uid ? ` | WARN user id ${userId} diverged from the session` : '';
  return describeStoring(registered, stored, uid) + warning;
}

function describeStoring(isRegistered: boolean, isBackedUp: boolean | null, uid: string) {
  if (!isRegistered)
    return 'store FAILED: no secret registered — no id token, the endpoint rejected it, or a clear aborted the run';
  if (isBackedUp === null)
    return 'store FAILED after register: slot NOT written (write failed, or a clear aborted the run) — run 2. to see what the device kept';
  const backup = isBackedUp ? 'yes' : 'NO (local only)';
  return `store OK: registered + slot written | cloud backup: ${backup} | session uid=${uid}`;
}

/** Never shows the secret. */
async function checkSavedKey() {
  const slot = await readRestoreSlot();
  switch (slot.content) {
    case 'unreadable':
      return 'check: READ ERROR (Play services failure — record may still exist)';
    case 'empty':
      return 'check: EMPTY (no record)';
    case 'corrupt':
      return `check: length=${slot.length}`;
    case 'payload':
      return `check: uid=${slot.payload.uid} secretLength=${slot.payload.secret.length}`;
  }
}

const PROBE_WARNING =
  "This runs the REAL restore call. A decline after the secret check (deleted account / linked provider / missing user doc) tombstones the server-side record AND marks this blob dead locally — the device's key is then a dud; use 1. to mint a new one. On success a custom token is minted and discarded: no sign-in, no rotation, slot untouched.";

/** Asks the server whether it would restore the account. What it answers is dropped. */
async function probeRestore() {
  const choice = await showSystemAlert({
    title: 'Run REAL restore probe?',
    message: PROBE_WARNING,
    buttons: [
      {text: 'Cancel', style: 'cancel'},
      {text: 'Run', style: 'destructive'},
    ],
  });
  if (choice !== 1) return 'probe cancelled';

  const {slot} = await readRestoreSlotDiagnostics();
  const outcome = await tryRestoreAndroidSession();
  if (outcome.status === 'restored')
    return `probe RESTORABLE: uid=${outcome.uid} | token minted and discarded — not signed in, slot and secret unchanged (a real restore rotates them right after)`;
  if (outcome.status === 'unavailable') {
    const reading = slot === 'unreadable' ? 'the slot was unreadable' : 'the slot read fine';
    return `probe TRANSIENT (${reading} right before it): nothing proven — slot untouched, no decline recorded. Reason is in the android_restore log.`;
  }
  return `probe MISS${await explainMiss(slot)}`;
}

async function explainMiss(slotBefore: string) {
  if (slotBefore === 'empty')
    return ': the slot was empty right before it — nothing reached the server. Run 1.';
  if (slotBefore === 'corrupt')
    return ': unparseable blob in the slot right before it — nothing reached the server. Run 1.';
  if (slotBefore === 'unreadable')
    return ', but the slot read before it failed — cause unknown, check the android_restore log.';
  const {dead} = await readRestoreSlotDiagnostics();
  return dead
    ? ': server DECLINED — the record is dead and the blob is now marked dead locally, so the next ensure (flag ON) or 1. overwrites the slot.'
    : ' but the blob carries no dead marker — the slot changed between the two reads, or the decline never reached our handler. Check the android_restore log.';
}

async function checkLocally() {
  const {slot, uid, confirmed, dead} = await readRestoreSlotDiagnostics();
  if (uid === null) return `dry check: slot=${slot} — no payload to judge, markers not read`;
  const marker = confirmed ? 'confirmed' : 'unconfirmed (rotation pending, or no marker for this blob)';
  const ending = dead
    ? ' | DEAD marker names this blob → next ensure replaces it (a pending clear deletes it first)'
    : '';
  return `dry check: slot=${slot} uid=${uid} marker=${marker}${ending}`;
}

async function clearState() {
  const before = await readRestoreSlotDiagnostics();
  const start = clock.monotonicNow();
  await clearRestoreKeys({force: true});
  const elapsed = Math.round(clock.monotonicNow() - start);
  const after = await readRestoreSlotDiagnostics();
  return `${describeClear(before.slot, after, elapsed)} | markers (pending + confirmed) cleared`;
}

type Diagnostics = Awaited<ReturnType<typeof readRestoreSlotDiagnostics>>;

function describeClear(slotBefore: string, {slot, uid, dead}: Diagnostics, elapsed: number) {
  if (slot === 'empty')
    return slotBefore === 'empty'
      ? 'delete OK: slot was already EMPTY, nothing to delete'
      : `delete OK: slot is now EMPTY (was ${slotBefore})`;
  if (slot === 'foreign' && getSessionUid() && !dead)
    return `delete KEPT BY DESIGN: slot holds another live uid=${uid}, the clear preserves it`;
  if (slot === 'unreadable') return 'delete UNVERIFIED: slot unreadable (Play services) — re-run 3a. later';
  if (elapsed < LONGEST_SETTLED_CLEAR_MS)
    return `delete FAILED: the clear finished in ${elapsed}ms and slot=${slot} SURVIVES — the delete did not take effect (Play services refused, or its 2s bound fired)`;
  return `delete NOT OBSERVABLE YET: stopped waiting after ${elapsed}ms, so slot=${slot} is still the PRE-delete state — the clear runs when the chain frees up. Re-run 3a. in a few seconds.`;
}

/** Each link of the chain that brings an account back after a reinstall. They answer what they found. */
export const restoreSteps = [
  {id: 'store', label: '1. Store restore keys', run: storeKeys},
  {id: 'check', label: '2. Check saved key', run: checkSavedKey},
  {id: 'probe', label: '3. Restore probe (REAL — may revoke the record)', run: probeRestore},
  {id: 'dry_check', label: '3a. Dry check (local only)', run: checkLocally},
  {id: 'clear', label: '4. Clear restore state (markers + own slot)', run: clearState},
] as const;
