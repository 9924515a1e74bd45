import {execFileSync, spawn} from 'node:child_process';
import {mkdtempSync, writeFileSync} from 'node:fs';
import {tmpdir} from 'node:os';
import {join} from 'node:path';

import {findFreePort} from '../tasks/findFreePort.js';

/** The command of the npm package firebase-tools, which brings the emulator. */
const firebase = process.env.FIREBASE_CLI ?? 'firebase';

export function hasAuthEmulator() {
  try {
    execFileSync(firebase, ['--version'], {stdio: 'ignore'});
    return true;
  } catch {
    return false;
  }
}

/** Resolves with its address once it answers. */
export async function startAuthEmulator(project) {
  const [port, hub, logging] = [await findFreePort(), await findFreePort(), await findFreePort()];
  const host = '127.0.0.1';
  const folder = mkdtempSync(join(tmpdir(), 'auth-emulator-'));
  const emulators = {
    auth: {host, port},
    hub: {host, port: hub},
    logging: {host, port: logging},
    ui: {enabled: false},
  };
  writeFileSync(join(folder, 'firebase.json'), JSON.stringify({emulators}));
  const emulator = spawn(firebase, ['emulators:start', '--only', 'auth', '--project', project], {
    cwd: folder,
    stdio: ['ignore', 'pipe', 'ignore'],
  });
  process.on('exit', () => emulator.kill());
  let output = '';
  await new Promise((resolve, reject) => {
    emulator.on('exit', () => reject(new Error(`The sign-in emulator ended:\n${output}`)));
    emulator.stdout.on('data', text => {
      output += text;
      if (output.includes('All emulators ready')) resolve();
    });
  });
  return `${host}:${port}`;
}
