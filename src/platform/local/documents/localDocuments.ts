import {type Fields} from '#/platform/documents/DocumentDatabase';
import {type DocumentErrorCode} from '#/platform/documents/DocumentDatabaseError';

import {createDocumentDatabase} from './createDocumentDatabase';
import {createSavedEntries} from './createSavedEntries';
import {LocalDocumentClient} from './LocalDocumentClient';
import {LocalDocumentServer, type LoadDemo} from './LocalDocumentServer';

// Under way before anybody asks: Home waits for it.
const demo = import('#demo/documents');
const loadDemo: LoadDemo = async (now, since) => (await demo).demoDocuments(now, since);

const saved = createSavedEntries('local_documents');
const server = new LocalDocumentServer(loadDemo, saved);
const client = new LocalDocumentClient(server, saved);
void client.ready();

export const documentDatabase = createDocumentDatabase(client);

/** The server's side, for other local services, tests and the console. */
export const documentControls = {
  async get(path: string) {
    await server.open();
    return server.get(path);
  },
  async set(path: string, fields: Fields | null) {
    await server.open();
    server.commit([fields ? {kind: 'set', path, fields} : {kind: 'delete', path}]);
  },
  /** The documents of a collection, by id. */
  async list(collection: string) {
    await server.open();
    return server.collection(collection) as ReadonlyMap<string, Fields | null>;
  },
  /** Removes a document with everything below it. */
  async removeUnder(path: string) {
    await server.open();
    server.removeUnder(path);
  },
  /** One of each form that was asked: a hosted database needs indexes for them. */
  queries: () => [...server.queries.values()],
  /** What the app has read by path, and how much it has written, as a hosted database bills it. */
  traffic: () => ({reads: Object.fromEntries(server.reads), writes: server.writes}),
  /** Runs when the server's documents have changed. */
  subscribe: server.changed.subscribe,
  /** Makes reads or writes of paths that start with `under` fail; null ends it. "unavailable" cuts the connection. */
  failReads: (code: DocumentErrorCode | null, under?: string) => server.fail('read', code, under),
  failWrites: (code: DocumentErrorCode | null, under?: string) => server.fail('write', code, under),
  /** As on a new installation: the device forgets, the server doesn't. */
  reinstall: () => client.forget(),
  /** Back to the demo data. */
  async reset() {
    await client.forget();
    await server.reset();
  },
};
