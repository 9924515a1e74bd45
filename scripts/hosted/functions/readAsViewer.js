import {ask, database, documents} from './googleProject.js';

const KEPT_FOR_MS = 10 * 60 * 1000;
const kept = new Map();
let keptUntil = 0;

const readFields = (fields = {}) =>
  Object.fromEntries(Object.entries(fields).map(([name, value]) => [name, readValue(value)]));

function readValue(value) {
  if (value.mapValue) return readFields(value.mapValue.fields);
  if (value.arrayValue) return (value.arrayValue.values ?? []).map(readValue);
  return value.integerValue ? Number(value.integerValue) : Object.values(value)[0];
}

const toFilter = ([path, value]) => ({
  fieldFilter: {
    field: {fieldPath: path},
    op: 'EQUAL',
    value: typeof value === 'number' ? {doubleValue: value} : {stringValue: value},
  },
});

/** Who has watched hundreds of series is known well enough by the latest. */
const latest = {
  orderBy: [{field: {fieldPath: 'updatedAt'}, direction: 'DESCENDING'}],
  limit: 100,
};

async function query(token, collection, equal, options) {
  const names = collection.split('/');
  const structuredQuery = {from: [{collectionId: names.pop()}], ...options};
  const filters = Object.entries(equal).map(toFilter);
  if (filters.length) structuredQuery.where = {compositeFilter: {op: 'AND', filters}};
  const url = `${[documents, database, ...names].join('/')}:runQuery`;
  const answers = await ask(url, {structuredQuery}, {Authorization: `Bearer ${token}`});
  return answers.flatMap(({document}) =>
    document ? [{...readFields(document.fields), id: document.name.split('/').at(-1)}] : [],
  );
}

/**
 * Reads with a viewer's own rights. The catalogue is kept for some minutes, for everybody: a page of clips would else
 * cost a read for each series there is.
 */
export const readAsViewer =
  token =>
  (collection, equal = {}) => {
    if (collection.startsWith('continueWatching/')) return query(token, collection, equal, latest);
    if (keptUntil < Date.now()) {
      kept.clear();
      keptUntil = Date.now() + KEPT_FOR_MS;
    }
    const key = JSON.stringify([collection, equal]);
    if (!kept.has(key)) {
      const answer = query(token, collection, equal);
      kept.set(key, answer);
      answer.catch(() => kept.delete(key));
    }
    return kept.get(key);
  };
