// The native halves of the clients for sign-in, database and configuration, with what reaches Home behind them. Each
// answers in the form in which the package's Java does.
const {existsSync, readdirSync, readFileSync} = require('node:fs');
const {dirname, join} = require('node:path');

const APP = '[DEFAULT]';
const tell = (event, body) => phone.tell(`rnfb_${event}`, {appName: APP, ...body});

const tellUser = () => tell('auth_state_changed', phone.user && {user: phone.user});
const configuration = {values: {}, lastFetchTime: 0, lastFetchStatus: 'success'};

/** As the package's Java types them. */
function encode(value) {
  if (value === null || value === undefined) return [3];
  if (typeof value === 'boolean') return [value ? 5 : 6];
  if (typeof value === 'string') return value ? [8, value] : [9];
  if (typeof value === 'number') return [7, value];
  if (Array.isArray(value)) return [10, value.map(encode)];
  return [16, encodeFields(value)];
}
const encodeFields = fields =>
  Object.fromEntries(Object.entries(fields).map(([name, value]) => [name, encode(value)]));

const catalogue = require('../../scripts/hosted/readDemoDocuments')('https://media.test');
const documents = (phone.documents ??= new Map(
  catalogue.map(([path, fields]) => [path, encodeFields(fields)]),
));

const toSnapshot = path => ({
  path,
  exists: documents.has(path),
  data: documents.get(path),
  metadata: [false, false],
});

const isEqual = (field, value) => JSON.stringify(field) === JSON.stringify(value);
const isBelow = ([, field], [, value]) => field < value;
const filterTests = {
  EQUAL: isEqual,
  IN: (field, [, values]) => values.some(value => isEqual(field, value)),
  GREATER_THAN: (field, value) => isBelow(value, field),
  GREATER_THAN_OR_EQUAL: (field, value) => !isBelow(field, value),
};

/** What the queries on the way to Home ask for. */
function query(collection, filters, orders) {
  const read = (path, [field]) => (field === '__name__' ? [8, path] : documents.get(path)[field]);
  const passes = path =>
    filters.every(({fieldPath, operator, value}) => {
      const field = read(path, fieldPath);
      return field && filterTests[operator](field, value);
    });
  const found = [...documents.keys()].filter(path => dirname(path) === collection && passes(path));
  for (const {fieldPath, direction} of [...orders].reverse()) {
    const sign = direction === 'ASCENDING' ? 1 : -1;
    found.sort((one, other) => (isBelow(read(one, fieldPath), read(other, fieldPath)) ? -sign : sign));
  }
  return found;
}

function write(path, fields, isMerged) {
  documents.set(path, {...(isMerged && documents.get(path)), ...fields});
  for (const [listenerId, listened] of listeners) if (listened === path) tellDocument(listenerId, path);
}

const listeners = new Map();
const tellDocument = (listenerId, path) =>
  tell('firestore_document_sync_event', {
    databaseId: '(default)',
    listenerId,
    body: {snapshot: toSnapshot(path)},
  });

const modules = {
  NativeRNFBTurboApp: {
    getConstants: () => ({
      NATIVE_FIREBASE_APPS: [{appConfig: {name: APP}, options: {appId: '1:1:android:1', projectId: 'test'}}],
      FIREBASE_RAW_JSON: '{}',
    }),
  },
  NativeRNFBTurboAuth: {
    getConstants: () => ({APP_USER: phone.user ? {[APP]: phone.user} : {}, APP_LANGUAGE: {}}),
    addAuthStateListener: () => void setTimeout(tellUser),
    async signInAnonymously() {
      const now = Date.now();
      phone.user ??= {
        uid: 'guest',
        providerId: 'firebase',
        emailVerified: false,
        isAnonymous: true,
        email: null,
        displayName: null,
        photoURL: null,
        phoneNumber: null,
        tenantId: null,
        providerData: [],
        metadata: {creationTime: now, lastSignInTime: now},
        multiFactor: {enrolledFactors: []},
      };
      setTimeout(tellUser);
      return {user: phone.user, additionalUserInfo: {isNewUser: true}};
    },
    getIdToken: async () => 'token',
  },
  NativeRNFBTurboConfig: {
    getConstants: () => ({REMOTE_CONFIG_APP_CONSTANTS: {[APP]: configuration}}),
    ...Object.fromEntries(
      ['ensureInitialized', 'fetchAndActivate', 'setConfigSettings', 'setDefaults'].map(name => [
        name,
        async () => ({result: null, constants: configuration}),
      ]),
    ),
  },
  NativeRNFBTurboCrashlytics: {
    recordErrorPromise: async ({message, frames}) => void phone.errors.push(`${frames[0]?.file}: ${message}`),
  },
  NativeRNFBTurboFirestoreDocument: {
    documentGet: async (_app, _database, path) => toSnapshot(path),
    documentSet: async (_app, _database, path, fields, {merge} = {}) => write(path, fields, merge),
    documentUpdate: async (_app, _database, path, fields) => write(path, fields, true),
    async documentBatch(_app, _database, writes) {
      for (const {path, type, data, options} of writes)
        write(path, data, type === 'UPDATE' || options?.merge);
    },
    documentOnSnapshot(_app, _database, path, listenerId) {
      listeners.set(listenerId, path);
      setTimeout(tellDocument, 0, listenerId, path);
    },
    documentOffSnapshot: (_app, _database, listenerId) => void listeners.delete(listenerId),
  },
  NativeRNFBTurboFirestoreCollection: {
    collectionGet: async (_app, _database, path, _type, filters, orders, {limit}) => ({
      documents: query(path, filters, orders).slice(0, limit).map(toSnapshot),
      changes: [],
      metadata: [false, false],
      source: 'get',
    }),
    collectionCount: async (_app, _database, path, _type, filters) => ({
      count: query(path, filters, []).length,
    }),
  },
};

const packages = join(dirname(require.resolve('@react-native-firebase/app/package.json')), '..');

/** The client knows only those methods of a module that it finds on it. */
function listMethods(name) {
  const file = readdirSync(packages)
    .map(folder => join(packages, folder, 'specs', `${name}.ts`))
    .find(existsSync);
  return [...readFileSync(file, 'utf8').matchAll(/^  (\w+)\(/gm)].map(([, method]) => method);
}

module.exports = function createFirebaseModule(name) {
  const silent = listMethods(name).map(method => [method, async () => null]);
  return {...Object.fromEntries(silent), getConstants: () => ({}), ...modules[name]};
};
