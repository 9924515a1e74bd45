import {within} from '#/platform/clock/within';
import {crashReporter} from '#/platform/crashReporter/crashReporter';
import {createMemoryBackedStore} from '#/platform/keyValueStore/createMemoryBackedStore';

import {clearIndexedDbPersistence, terminate, waitForPendingWrites} from './firestoreSdk';
import {firestore, reopenFirestore} from './hostedDocuments';

const LONGEST_WAIT_MS = 3_000;
const LOCK = 'hosted-documents';
const DUE = 'isDue';
const device = createMemoryBackedStore('hosted-documents');

/** Each window holds it together with the others, as long as it is open. Pages without encryption have no locks. */
const locks = 'locks' in navigator ? navigator.locks : undefined;
let letGo = () => {};
let held = hold();

function hold() {
  const untilLetGo = new Promise<void>(resolve => {
    letGo = resolve;
  });
  return locks?.request(LOCK, {mode: 'shared'}, () => untilLetGo);
}

/** While another window has the documents open, the browser would wait for its end. */
async function asOnlyWindow(run: () => Promise<void>) {
  letGo();
  await held;
  try {
    await locks?.request(LOCK, {ifAvailable: true}, async lock => lock && run());
  } finally {
    held = hold();
  }
}

const clear = () =>
  asOnlyWindow(async () => {
    const ended = terminate(firestore);
    // The first thing that the new client is asked for: everything else waits for it.
    await Promise.all([ended, clearIndexedDbPersistence(reopenFirestore())]);
    device.remove(DUE);
  }).catch(error => crashReporter.recordError(error, 'hostedDocumentsClearFailed'));

/**
 * Whoever comes to this computer next can't read what the browser has kept for the viewer who leaves. Where that can't
 * be done now, the next start does it.
 */
export async function forgetDocuments() {
  device.set(DUE, true);
  const areWritten = await within(
    LONGEST_WAIT_MS,
    waitForPendingWrites(firestore).then(
      () => true,
      () => false,
    ),
  );
  if (areWritten) await within(LONGEST_WAIT_MS, clear());
}

if (device.getBoolean(DUE)) void clear();
