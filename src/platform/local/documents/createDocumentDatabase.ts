import {
  type CollectionReference,
  type DocumentDatabase,
  type DocumentReference,
  type DocumentSnapshot,
  type FieldFilter,
  type Fields,
  type Query,
  type QueryDocumentSnapshot,
  type QuerySnapshot,
  type WriteBatch,
} from '#/platform/documents/DocumentDatabase';
import {DocumentDatabaseError} from '#/platform/documents/DocumentDatabaseError';
import {random} from '#/platform/random/random';

import {type DocumentQuery, type FoundDocument} from './documentQuery';
import {splitPath} from './DocumentTable';
import {type DocumentWrite} from './documentWrite';
import {copyFields, invalid, toStorable, toStorableFields} from './fieldData';
import {type Answer, type LocalDocumentClient} from './LocalDocumentClient';

const MAX_LISTED_VALUES = 30;
const MAX_TRANSACTION_ATTEMPTS = 5;

/** The client's interface over the device's side of the local database. */
export function createDocumentDatabase(client: LocalDocumentClient): DocumentDatabase {
  function doc(path: string): DocumentReference {
    checkPath(path, 0);
    const target = splitPath(path);
    const toSnapshot = ({documents, fromCache, pendingIds}: Answer) =>
      snapshotOf(reference, documents[0]?.fields ?? null, fromCache, pendingIds.has(target.id));
    const reference: DocumentReference = {
      id: target.id,
      path,
      collection: name => collection(`${path}/${name}`),
      get: async ({source} = {source: 'default'}) => toSnapshot(await client.read(target, source)),
      onSnapshot: ({includeMetadataChanges}, onNext, onError) =>
        client.watch(target, includeMetadataChanges, answer => onNext(toSnapshot(answer)), onError),
      set: async (fields, options) => client.write([toSet(path, fields, options)]),
      update: async fields => client.write([toUpdate(path, fields)]),
      delete: () => client.write([{kind: 'delete', path}]),
    };
    return reference;
  }

  function query(spec: DocumentQuery): Query {
    const refine = (change: Partial<DocumentQuery>) => query({...spec, ...change});
    const toSnapshot = ({documents, fromCache, pendingIds}: Answer): QuerySnapshot => ({
      docs: documents.map(({id, fields}) => {
        const reference = doc(`${spec.collection}/${id}`);
        return snapshotOf(reference, fields, fromCache, pendingIds.has(id)) as QueryDocumentSnapshot;
      }),
      empty: documents.length === 0,
      metadata: {fromCache, hasPendingWrites: pendingIds.size > 0},
    });
    return {
      where: (fieldPath, opStr, value) =>
        refine({filters: [...spec.filters, [checkFilter({fieldPath, opStr, value})]]}),
      whereAny: filters => refine({filters: [...spec.filters, filters.map(checkFilter)]}),
      orderBy: (fieldPath, direction = 'asc') => refine({orders: [...spec.orders, {fieldPath, direction}]}),
      limit(count) {
        if (!Number.isInteger(count) || count <= 0) throw invalid(`Invalid limit: ${count}.`);
        return refine({limit: count});
      },
      startAfter: (...values: unknown[]) => refine({after: toCursor(values, spec)}),
      count: () => client.count(spec),
      get: async ({source} = {source: 'default'}) => toSnapshot(await client.read(spec, source)),
      onSnapshot: ({includeMetadataChanges}, onNext, onError) =>
        client.watch(spec, includeMetadataChanges, answer => onNext(toSnapshot(answer)), onError),
    };
  }

  function collection(path: string): CollectionReference {
    checkPath(path, 1);
    return {
      ...query({collection: path, filters: [], orders: []}),
      path,
      doc: id => doc(`${path}/${id}`),
      async add(fields) {
        const reference = doc(`${path}/${createId()}`);
        await reference.set(fields);
        return reference;
      },
    };
  }

  return {
    doc,
    collection,
    batch() {
      const writes: DocumentWrite[] = [];
      return {...collect(write => writes.push(write)), commit: () => client.write(writes)};
    },
    waitForPendingWrites: () => client.untilSent(),
    async runTransaction(update) {
      for (let attempt = 1; ; attempt++) {
        try {
          return await client.transact((read, write) => {
            let hasWritten = false;
            return update({
              async get(document) {
                if (hasWritten) throw invalid('A transaction must read before it writes.');
                return snapshotOf(document, read(document.path), false, false);
              },
              ...collect(entry => {
                hasWritten = true;
                write(entry);
              }),
            });
          });
        } catch (error) {
          const isConflict = error instanceof DocumentDatabaseError && error.code === 'aborted';
          if (!isConflict || attempt === MAX_TRANSACTION_ATTEMPTS) throw error;
        }
      }
    },
  };
}

const collect = (add: (write: DocumentWrite) => void): Omit<WriteBatch, 'commit'> => ({
  set: ({path}, fields, options) => add(toSet(path, fields, options)),
  update: ({path}, fields) => add(toUpdate(path, fields)),
  delete: ({path}) => add({kind: 'delete', path}),
});

const toSet = (path: string, fields: Fields, options?: {merge: boolean}): DocumentWrite => ({
  kind: options?.merge ? 'merge' : 'set',
  path,
  fields: toStorableFields(fields, options?.merge ? Infinity : 0),
});

const toUpdate = (path: string, fields: Fields): DocumentWrite => ({
  kind: 'update',
  path,
  fields: toStorableFields(fields, 1),
});

const snapshotOf = (
  ref: DocumentReference,
  fields: Fields | null,
  fromCache: boolean,
  hasPendingWrites: boolean,
): DocumentSnapshot => ({
  id: ref.id,
  ref,
  exists: fields !== null,
  metadata: {fromCache, hasPendingWrites},
  data: () => (fields ? copyFields(fields) : undefined),
});

/** Documents stand at paths with an even number of names, collections at odd ones. */
function checkPath(path: string, remainder: 0 | 1) {
  const names = path.split('/');
  if (names.length % 2 !== remainder || names.includes('')) throw invalid(`Invalid path: "${path}".`);
}

function checkFilter(filter: FieldFilter): FieldFilter {
  const {fieldPath, opStr, value} = filter;
  if (opStr === 'in' || opStr === 'array-contains-any') {
    if (!Array.isArray(value) || !value.length || value.length > MAX_LISTED_VALUES) {
      throw invalid(`"${opStr}" takes a list of 1 to ${MAX_LISTED_VALUES} values.`);
    }
  }
  return {fieldPath, opStr, value: toStorable(value, fieldPath)};
}

const isSnapshot = (value: unknown): value is DocumentSnapshot =>
  typeof value === 'object' && value !== null && 'ref' in value && 'metadata' in value;

function toCursor(
  [first, ...others]: readonly unknown[],
  {orders}: DocumentQuery,
): readonly unknown[] | FoundDocument {
  if (isSnapshot(first)) {
    const fields = first.data();
    if (!fields) throw invalid(`The document ${first.id} doesn't exist and marks no place.`);
    return {id: first.id, fields};
  }
  const values = [first, ...others];
  if (values.length > orders.length) throw invalid('A cursor has more values than the query has orders.');
  return values;
}

const letters = 'ABCDEFGHIJKLMNOPQRSTUVWXYZabcdefghijklmnopqrstuvwxyz0123456789';
const createId = () =>
  Array.from({length: 20}, () => letters[Math.floor(random() * letters.length)]).join('');
