// Fills an empty database with the demo catalogue:
//   node scripts/hosted/fillDatabase.mjs PROJECT https://address/of/demo/media
// As whoever is signed in to gcloud, or into the emulator that FIRESTORE_EMULATOR_HOST names. With ALGOLIA_APP_ID and
// ALGOLIA_ADMIN_KEY in the environment it fills the search indexes as well.
import {execFileSync} from 'node:child_process';

import {fillSearchIndexes} from './fillSearchIndexes.mjs';
import readDemoDocuments from './readDemoDocuments.js';

/**
 * Documents per commit.
 */
const BATCH = 50;
const BATCHES_AT_ONCE = 8;
const {FIRESTORE_EMULATOR_HOST: emulator, ALGOLIA_APP_ID, ALGOLIA_ADMIN_KEY} = process.env;
const [project, mediaAddress] = process.argv.slice(2);
if (!project || !mediaAddress) throw new Error('Say which project, and where demo/media can be loaded from.');

const server = emulator ? `http://${emulator}` : 'https://firestore.googleapis.com';
/**
 * The emulator takes the token owner as an administrator, past the security rules; the real
 * service needs an access token from gcloud.
 */
const token = emulator
  ? 'owner'
  : execFileSync('gcloud', ['auth', 'print-access-token'], {encoding: 'utf8'}).trim();
const database = `projects/${project}/databases/(default)/documents`;

/**
 * Wraps a value in the typed form of Firestore's REST interface. The order matters: whole numbers
 * are caught before other numbers, and null and arrays before the objects they would otherwise
 * pass for. So 3 becomes integerValue '3', as text because the interface carries 64-bit integers
 * that way, and 3.5 becomes doubleValue 3.5.
 */
function toValue(value) {
  if (value === null) return {nullValue: null};
  if (typeof value === 'boolean') return {booleanValue: value};
  if (typeof value === 'string') return {stringValue: value};
  if (Number.isInteger(value)) return {integerValue: String(value)};
  if (typeof value === 'number') return {doubleValue: value};
  if (Array.isArray(value)) return {arrayValue: {values: value.map(toValue)}};
  return {mapValue: {fields: toFields(value)}};
}

/**
 * Fields that are undefined are left out, while null is kept as a value.
 */
const toFields = fields =>
  Object.fromEntries(
    Object.entries(fields).flatMap(([name, value]) => (value === undefined ? [] : [[name, toValue(value)]])),
  );

/**
 * A commit is applied as a whole or not at all. Without a mask, each update replaces the document
 * at its path, so running this again overwrites.
 */
async function write(documents) {
  const writes = documents.map(([path, fields]) => ({
    update: {name: `${database}/${path}`, fields: toFields(fields)},
  }));
  const response = await fetch(`${server}/v1/${database}:commit`, {
    method: 'POST',
    headers: {Authorization: `Bearer ${token}`, 'Content-Type': 'application/json'},
    body: JSON.stringify({writes}),
  });
  if (!response.ok) throw new Error(await response.text());
}

const documents = readDemoDocuments(mediaAddress);
/**
 * A copy, since the writers empty it while the full list is still needed for the count and the
 * search indexes.
 */
const waiting = [...documents];
/**
 * Eight of these share one list. Splice takes its batch before the await gives way, so no document
 * is taken twice: 120 documents go out as 50, 50 and 20, and the other writers end at once.
 */
const writeAll = async () => {
  while (waiting.length) await write(waiting.splice(0, BATCH));
};
await Promise.all(Array.from({length: BATCHES_AT_ONCE}, writeAll));
console.log(`${documents.length} documents written to ${project}`);

if (ALGOLIA_APP_ID && ALGOLIA_ADMIN_KEY) {
  const count = await fillSearchIndexes(documents, ALGOLIA_APP_ID, ALGOLIA_ADMIN_KEY);
  console.log(`${count} series can be searched`);
}
