const {execFileSync, spawn} = require('node:child_process');
const {existsSync} = require('node:fs');
const {createServer} = require('node:net');
const {join} = require('node:path');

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

const findPort = () =>
  new Promise((resolve, reject) => {
    const server = createServer().on('error', reject);
    server.listen(0, '127.0.0.1', () => {
      const {port} = server.address();
      server.close(() => resolve(port));
    });
  });

/** Resolves with its address once it answers. */
async function startFirestoreEmulator(...options) {
  const host = `127.0.0.1:${await findPort()}`;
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
