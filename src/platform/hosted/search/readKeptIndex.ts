import {type Fields} from '#/platform/documents/DocumentDatabase';
import {postJson} from '#/platform/http/postJson';
import {type SearchHit} from '#/platform/search/SearchClient';
import {readSeriesIndex} from '#/platform/search/seriesIndex';
import {setting} from '#/platform/settings/settings';

import {firebaseApp} from '../firebase/firebaseApp';

type Value = {
  mapValue?: {fields?: Record<string, Value>};
  arrayValue?: {values?: Value[]};
  integerValue?: string;
};
type Stored = {name: string; fields?: Record<string, Value>};
type Answer = {document?: Stored; found?: Stored};

const TIMEOUT_MS = 20_000;
const emulator = setting('FIRESTORE_EMULATOR_HOST');
const server = emulator ? `http://${emulator}` : 'https://firestore.googleapis.com';

const readFields = (fields: Record<string, Value> = {}): Fields =>
  Object.fromEntries(Object.entries(fields).map(([name, value]) => [name, readValue(value)]));

function readValue(value: Value): unknown {
  if (value.mapValue) return readFields(value.mapValue.fields);
  if (value.arrayValue) return (value.arrayValue.values ?? []).map(readValue);
  return value.integerValue ? Number(value.integerValue) : Object.values(value)[0];
}

const getRoot = () => `projects/${firebaseApp.options.projectId}/databases/(default)/documents`;

/**
 * Documents by their paths. The database's client would store them all, behind whatever Home still reads, and ask for
 * each text by itself.
 */
async function ask(operation: string, body: object) {
  const response = await postJson(`${server}/v1/${getRoot()}:${operation}`, body, {timeoutMs: TIMEOUT_MS});
  if (!response.ok) throw new Error(`The catalogue for the search: status ${response.status}`);
  const answers = await response.json<Answer[]>();
  return answers.flatMap(({document, found = document}) =>
    found ? [[found.name.slice(getRoot().length + 1), readFields(found.fields)] as const] : [],
  );
}

async function list(collectionId: string) {
  const documents = await ask('runQuery', {structuredQuery: {from: [{collectionId}]}});
  return new Map(documents.map(([path, fields]) => [path.slice(collectionId.length + 1), fields]));
}

async function getAll(paths: readonly string[]) {
  const found = new Map(await ask('batchGet', {documents: paths.map(path => `${getRoot()}/${path}`)}));
  return paths.map(path => found.get(path));
}

const kept = new Map<string, Promise<SearchHit[]>>();

/** Each series costs reads: once while the app runs. */
export function readKeptIndex(name: string) {
  const index = kept.get(name) ?? readSeriesIndex(name, {list, getAll});
  kept.set(name, index);
  index.catch(() => kept.delete(name));
  return index;
}
