import {setting} from '#/platform/settings/settings';

import {createHostedDatabase} from './createHostedDatabase';
import {connectFirestoreEmulator} from './firestoreSdk';
import {openFirestore} from './openFirestore';

const firestore = openFirestore();
const [host, port] = setting('FIRESTORE_EMULATOR_HOST').split(':');
if (host) connectFirestoreEmulator(firestore, host, Number(port));

export const documentDatabase = createHostedDatabase(firestore);
