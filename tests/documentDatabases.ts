import {deleteApp, initializeApp} from 'firebase/app';
import {
  connectFirestoreEmulator,
  deleteDoc,
  disableNetwork,
  doc,
  enableNetwork,
  getFirestore,
  setDoc,
  setLogLevel,
} from 'firebase/firestore';

import {type DocumentDatabase, type Fields} from '#/platform/documents/DocumentDatabase';
import {createHostedDatabase} from '#/platform/hosted/documents/createHostedDatabase';
import {createDocumentDatabase} from '#/platform/local/documents/createDocumentDatabase';
import {createSavedEntries} from '#/platform/local/documents/createSavedEntries';
import {LocalDocumentClient} from '#/platform/local/documents/LocalDocumentClient';
import {LocalDocumentServer} from '#/platform/local/documents/LocalDocumentServer';
import {networkControls} from '#/platform/network/network';

import {hasFirestoreEmulator, startFirestoreEmulator} from '../scripts/tasks/firestoreEmulator';

/** An empty database as the device under test and another one reach it. */
export type TestDatabase = {
  database: DocumentDatabase;
  setOnline(isOnline: boolean): Promise<void>;
  /** Another device writes a document, or deletes it. */
  writeElsewhere(path: string, fields: Fields | null): Promise<void>;
};

// Refusals are what the tests ask for.
setLogLevel('silent');

let count = 0;

async function openLocal(): Promise<TestDatabase> {
  const saved = createSavedEntries(`tested${++count}`);
  const server = new LocalDocumentServer(async () => ({}), saved);
  await server.open();
  networkControls.setOnline(true);
  return {
    database: createDocumentDatabase(new LocalDocumentClient(server, saved)),
    setOnline: async isOnline => networkControls.setOnline(isOnline),
    writeElsewhere: async (path, fields) =>
      server.commit([fields ? {kind: 'set', path, fields} : {kind: 'delete', path}]),
  };
}

let emulator: Promise<{host: string; stop(): Promise<void>}> | undefined;
const apps: ReturnType<typeof initializeApp>[] = [];

async function openEmulated(): Promise<TestDatabase> {
  emulator ??= startFirestoreEmulator();
  const [host = '', port] = (await emulator).host.split(':');
  const projectId = `demo-${++count}`;
  const connect = (device: string) => {
    const app = initializeApp({projectId}, `${projectId}-${device}`);
    apps.push(app);
    const firestore = getFirestore(app);
    connectFirestoreEmulator(firestore, host, Number(port));
    return firestore;
  };
  const [own, other] = [connect('own'), connect('other')];
  return {
    // The adapter's types are those of the phone's client.
    database: createHostedDatabase(() => own as ReturnType<Parameters<typeof createHostedDatabase>[0]>),
    setOnline: isOnline => (isOnline ? enableNetwork(own) : disableNetwork(own)),
    writeElsewhere: (path, fields) =>
      fields ? setDoc(doc(other, path), fields) : deleteDoc(doc(other, path)),
  };
}

/** Where they differ, the hosted one is right. */
export const documentDatabases: [name: string, open: () => Promise<TestDatabase>][] = [
  ['the local database', openLocal],
];
if (hasFirestoreEmulator()) documentDatabases.push(['the hosted database', openEmulated]);
else console.warn("The hosted database's emulator isn't installed: its half of these tests is left out.");

export async function closeDatabases() {
  await Promise.all(apps.map(deleteApp));
  await (await emulator)?.stop();
}
