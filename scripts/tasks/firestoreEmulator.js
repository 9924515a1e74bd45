const {execFileSync, spawn} = require('node:child_process');
const {existsSync} = require('node:fs');
const {join} = require('node:path');
const {findFreePort} = require('./findFreePort');

/** Whether the database's official emulator is installed here. */
function hasFirestoreEmulator() {
  try {
    const folder = execFileSync('gcloud', ['info', '--format=value(installation.sdk_root)'], {
      encoding: 'utf8',
      stdio: ['ignore', 'pipe', 'ignore'],
    });
    return existsSync(join(folder.trim(), 'platform/cloud-firestore-emulator'));
  } catch {
    return false;
  }
}

/** Resolves with its address once it answers. */
async function startFirestoreEmulator(...options) {
  const host = `127.0.0.1:${await findFreePort('127.0.0.1')}`;
  const emulator = spawn('gcloud', ['emulators', 'firestore', 'start', `--host-port=${host}`, ...options], {
    // A group of its own: the emulator is a child of its starter's child.
    detached: true,
    stdio: ['ignore', 'ignore', 'pipe'],
  });
  const ended = new Promise(resolve => emulator.on('exit', resolve));
  const kill = () => {
    try {
      process.kill(-emulator.pid);
    } catch {
      // It has ended by itself.
    }
  };
  process.on('exit', kill);
  let output = '';
  await new Promise((resolve, reject) => {
    void ended.then(() => reject(new Error(`The database's emulator ended:\n${output}`)));
    emulator.stderr.on('data', text => {
      output += text;
      if (output.includes('is now running')) resolve();
    });
  });
  const stop = async () => {
    kill();
    await ended;
    emulator.stderr.destroy();
  };
  return {host, stop};
}

module.exports = {hasFirestoreEmulator, startFirestoreEmulator};
