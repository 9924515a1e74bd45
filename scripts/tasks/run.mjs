import {spawn} from 'node:child_process';

/** Runs a command to its end. Its output is shown as it comes, that of a quiet one only when it fails. */
export function run(command, args, {environment = {}, isQuiet = false} = {}) {
  return new Promise((resolve, reject) => {
    const child = spawn(command, args, {
      stdio: isQuiet ? ['inherit', 'pipe', 'pipe'] : 'inherit',
      env: {...process.env, ...environment},
      shell: process.platform === 'win32',
    });
    const output = [];
    for (const stream of [child.stdout, child.stderr]) stream?.on('data', text => output.push(text));
    child.on('error', reject);
    child.on('close', code => {
      if (code === 0) return resolve();
      process.stderr.write(Buffer.concat(output));
      reject(new Error(`"${command} ${args.join(' ')}" failed`));
    });
  });
}
