/*
 * Runs the Firebase sign-in emulator as a child process and resolves with its host and port. Its
 * configuration goes into a fresh temporary folder, which is also its working directory, so
 * several can run side by side.
 */
import {spawn} from 'node:child_process';
import {mkdtempSync, writeFileSync} from 'node:fs';
import {tmpdir} from 'node:os';
import {join} from 'node:path';

import {findFreePort} from '../tasks/findFreePort.js';

/** Resolves with its address once it answers. */
export async function startAuthEmulator(project) {
  // The hub and the logging service listen too, so each needs a free port of its own.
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
  const command = ['--yes', 'firebase-tools', 'emulators:start', '--only', 'auth', '--project', project];
  // A group of its own: npx doesn't pass its end on.
  const options = {cwd: folder, detached: true, stdio: ['ignore', 'pipe', 'pipe']};
  const emulator = spawn('npx', command, options);
  // A negative id signals the whole process group, which detached created under the child's id;
  // this also reaches what npx started.
  process.on('exit', () => process.kill(-emulator.pid));
  let output = '';
  await new Promise((resolve, reject) => {
    // Matters only before the emulator is ready; once the promise has resolved, a later reject
    // does nothing.
    emulator.on('exit', () => reject(new Error(`The sign-in emulator ended:\n${output}`)));
    for (const stream of [emulator.stdout, emulator.stderr])
      stream.on('data', text => {
        // Collected rather than checked piece by piece, because the message may arrive split over
        // two chunks.
        output += text;
        if (output.includes('All emulators ready')) resolve();
      });
  });
  return `${host}:${port}`;
}
