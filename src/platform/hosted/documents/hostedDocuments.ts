import {setting} from '#/platform/settings/settings';

import {createHostedDatabase} from './createHostedDatabase';
import {connectFirestoreEmulator} from './firestoreSdk';
import {openFirestore} from './openFirestore';

const [host, port] = setting('FIRESTORE_EMULATOR_HOST').split(':');

function open() {
  const opened = openFirestore();
  if (host) connectFirestoreEmulator(opened, host, Number(port));
  return opened;
}

export let firestore = open();

/** For the one before, which was ended. */
export function reopenFirestore() {
  firestore = open();
  return firestore;
}

export const documentDatabase = createHostedDatabase(() => firestore);
