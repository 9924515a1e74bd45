import {type Fields} from '#/platform/documents/DocumentDatabase';
import {sendHttpRequest} from '#/platform/http/httpClient';
import {type SearchHit} from '#/platform/search/SearchClient';
import {readSeriesIndex} from '#/platform/search/seriesIndex';
import {setting} from '#/platform/settings/settings';

import {documentDatabase} from '../documents/hostedDocuments';
import {firebaseApp} from '../firebase/firebaseApp';

const TIMEOUT_MS = 20_000;
const emulator = setting('FIRESTORE_EMULATOR_HOST');
const server = emulator ? `http://${emulator}` : 'https://firestore.googleapis.com';

type TextFields = Record<string, {stringValue?: string}>;
type Answer = {found?: {name: string; fields?: TextFields}};

const toTexts = (fields: TextFields = {}): Fields =>
  Object.fromEntries(
    Object.entries(fields).flatMap(([name, {stringValue}]) => (stringValue ? [[name, stringValue]] : [])),
  );

/** The texts of all at once: the database's client would ask for each by itself. */
async function getAll(paths: readonly string[]) {
  const root = `projects/${firebaseApp.options.projectId}/databases/(default)/documents`;
  const names = paths.map(path => `${root}/${path}`);
  const response = await sendHttpRequest({
    url: `${server}/v1/${root}:batchGet`,
    method: 'POST',
    headers: {'Content-Type': 'application/json'},
    body: JSON.stringify({documents: names}),
    timeoutMs: TIMEOUT_MS,
  });
  if (!response.ok) throw new Error(`The catalogue's texts: status ${response.status}`);
  const answers = await response.json<Answer[]>();
  const texts = new Map(
    answers.flatMap(({found}) => (found ? [[found.name, toTexts(found.fields)] as const] : [])),
  );
  return names.map(name => texts.get(name));
}

async function list(collection: string) {
  // What was read before may be a few series only.
  const {docs} = await documentDatabase.collection(collection).get({source: 'server'});
  return new Map(docs.map(document => [document.id, document.data()]));
}

const kept = new Map<string, Promise<SearchHit[]>>();

/** Each series costs reads: once while the app runs. */
export function readKeptIndex(name: string) {
  const index = kept.get(name) ?? readSeriesIndex(name, {list, getAll});
  kept.set(name, index);
  index.catch(() => kept.delete(name));
  return index;
}
