import {createHash} from 'node:crypto';
import {existsSync, readdirSync, readFileSync, statSync, writeFileSync} from 'node:fs';
import {join} from 'node:path';

import {exportApp} from './exportApp.mjs';
import {settingNames} from './settings.mjs';

const sources = [
  'src',
  'demo',
  'public',
  'scripts/hosted/functions/offers',
  'app.json',
  'app.config.ts',
  '.env.example',
  'babel.config.js',
  'metro.config.js',
  'package-lock.json',
];

/** Builds the production web app into the folder unless nothing has changed since the last time. */
export async function buildWeb(folder = 'dist', settings) {
  const stamp = join(folder, '.built-from');
  const state = fingerprint(settings);
  if (existsSync(stamp) && readFileSync(stamp, 'utf8') === state) return;
  console.log('Building the app …');
  await exportApp('web', folder, {settings});
  writeFileSync(stamp, state);
}

/**
 * Tests and benchmarks drive the built-in services. Where `.env` may name others, they have a build of their own.
 * Resolves with its folder.
 */
export async function buildForTests() {
  const folder = existsSync('.env') ? '.cache/tested' : 'dist';
  await buildWeb(folder, {});
  return folder;
}

function fingerprint(settings) {
  const hash = createHash('sha256');
  const add = path => {
    const stats = statSync(path);
    if (stats.isDirectory()) for (const name of readdirSync(path).sort()) add(join(path, name));
    else hash.update(`${path} ${stats.size} ${stats.mtimeMs}\n`);
  };
  for (const source of sources) if (existsSync(source)) add(source);
  if (!settings && existsSync('.env')) add('.env');
  for (const name of settingNames) hash.update(`${name}=${(settings ?? process.env)[name] ?? ''}\n`);
  return hash.digest('hex');
}
