import {createHash} from 'node:crypto';
import {existsSync, readdirSync, readFileSync, statSync, writeFileSync} from 'node:fs';
import {join} from 'node:path';

import {exportApp} from './exportApp.mjs';

const stamp = 'dist/.built-from';
const sources = [
  'src',
  'demo',
  'public',
  'app.json',
  'app.config.ts',
  '.env',
  '.env.example',
  'babel.config.js',
  'metro.config.js',
  'package-lock.json',
];

/** Builds the production web app into dist/ unless nothing has changed since the last time. */
export async function buildWeb() {
  const state = fingerprint();
  if (existsSync(stamp) && readFileSync(stamp, 'utf8') === state) return;
  console.log('Building the app …');
  await exportApp('web', 'dist');
  writeFileSync(stamp, state);
}

function fingerprint() {
  const hash = createHash('sha256');
  const add = path => {
    const stats = statSync(path);
    if (stats.isDirectory()) for (const name of readdirSync(path).sort()) add(join(path, name));
    else hash.update(`${path} ${stats.size} ${stats.mtimeMs}\n`);
  };
  for (const source of sources) if (existsSync(source)) add(source);
  for (const [name] of readFileSync('.env.example', 'utf8').matchAll(/^\w+(?==)/gm))
    hash.update(`${name}=${process.env[name]}\n`);
  return hash.digest('hex');
}
