// The app built for the hosted services, on the emulators of their database and sign-in:
//   node scripts/hosted/emulate.mjs [PORT]
import {execFileSync, spawn} from 'node:child_process';
import {mkdtempSync, readdirSync, readFileSync, rmSync, symlinkSync, writeFileSync} from 'node:fs';
import {tmpdir} from 'node:os';
import {join, resolve} from 'node:path';

import {exportApp} from '../tasks/exportApp.mjs';
import {startFirestoreEmulator} from '../tasks/firestoreEmulator.js';
import {findFreePort} from '../tasks/findFreePort.js';
import {serve} from '../tasks/serve.mjs';
import {startAuthEmulator} from './authEmulator.mjs';
import {functions} from './functions/functions.js';
import {startConfiguration} from './startConfiguration.mjs';

const PROJECT = 'demo-lumvexa';
const KEY = 'emulated';
// Several may run at once.
const site = mkdtempSync(join(tmpdir(), 'hosted-app-'));
// Handlers of exit can't wait for anything, so the removal has to be synchronous.
process.on('exit', () => rmSync(site, {recursive: true, force: true}));
/**
 * Settled before anything starts, because the media addresses written into the database contain
 * it.
 */
const port = Number(process.argv[2] ?? (await findFreePort()));

/** Stand in the build for addresses that are known only when everything runs. */
const placeholders = {
  firestore: 'firestore.emulator.invalid:1',
  auth: 'auth.emulator.invalid:1',
  functions: 'http://functions.invalid',
  configuration: 'https://firebaseremoteconfig.googleapis.com',
  installations: 'https://firebaseinstallations.googleapis.com',
};

async function build() {
  const settings = {
    ...Object.fromEntries(Object.keys(functions).map(name => [name, `${placeholders.functions}/${name}`])),
    EXPO_PUBLIC_SERVICES: 'hosted',
    FIREBASE_PROJECT_ID: PROJECT,
    FIREBASE_API_KEY: KEY,
    FIREBASE_AUTH_DOMAIN: 'auth.invalid',
    FIREBASE_APP_ID: '1:1:web:1',
    FIRESTORE_EMULATOR_HOST: placeholders.firestore,
    FIREBASE_AUTH_EMULATOR_HOST: placeholders.auth,
    GOOGLE_AUTH_WEB_CLIENT_ID: 'emulated',
  };
  await exportApp('web', site, {settings});
}

/**
 * Needs the finished build and the real addresses. Every key passed in must also be a key of the
 * placeholders, as it looks up the text to replace. Host and port are replaced together, so an
 * address for firestore must bring its port.
 */
function place(addresses) {
  // The media are linked, not copied; the path is resolved first because a relative link would
  // start from the site folder.
  symlinkSync(resolve('demo/media'), join(site, 'media'));
  const scripts = join(site, '_expo/static/js/web');
  for (const name of readdirSync(scripts)) {
    let text = readFileSync(join(scripts, name), 'utf8');
    for (const [service, address] of Object.entries(addresses))
      text = text.replaceAll(placeholders[service], address);
    writeFileSync(join(scripts, name), text);
  }
}

/**
 * The emulator addresses come last in the environment, so they win over variables of the same name
 * in the shell. Returns the address without waiting for the server to listen.
 */
async function startFunctions(emulators) {
  const functionsPort = await findFreePort();
  const server = spawn('node', ['scripts/hosted/functions/server.js'], {
    env: {
      ...process.env,
      PORT: functionsPort,
      FIREBASE_PROJECT_ID: PROJECT,
      FIREBASE_API_KEY: KEY,
      ...emulators,
    },
    stdio: ['ignore', 'ignore', 'inherit'],
  });
  process.on('exit', () => server.kill());
  return `http://localhost:${functionsPort}`;
}

/**
 * None of the three needs another's result, so they run together; everything below needs all of
 * them.
 */
const [{host: firestore}, auth] = await Promise.all([
  startFirestoreEmulator(`--rules=${resolve('scripts/hosted/firestore.rules')}`),
  startAuthEmulator(PROJECT),
  build(),
]);
// Blocks until the catalogue is written, so the app is served only with a filled database; a
// failure throws and ends the start.
execFileSync('node', ['scripts/hosted/fillDatabase.mjs', PROJECT, `http://localhost:${port}/media`], {
  env: {...process.env, FIRESTORE_EMULATOR_HOST: firestore},
  stdio: 'inherit',
});
const configuration = await startConfiguration();
// Configuration and installations are two hosts in the build, but one local server answers for
// both.
place({
  firestore,
  auth,
  configuration,
  installations: configuration,
  functions: await startFunctions({
    FIRESTORE_EMULATOR_HOST: firestore,
    FIREBASE_AUTH_EMULATOR_HOST: auth,
  }),
});
const {address} = await serve(site, port);
console.log(`Lumvexa on emulated services runs at ${address}`);
for (const signal of ['SIGINT', 'SIGTERM']) process.on(signal, () => process.exit());
