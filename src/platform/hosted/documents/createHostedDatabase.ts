import {
  documentId,
  type CollectionReference,
  type DocumentDatabase,
  type DocumentReference,
  type DocumentSnapshot,
  type FieldFilter,
  type Query,
  type QueryDocumentSnapshot,
  type QuerySnapshot,
  type ReadSource,
  type WriteBatch,
} from '#/platform/documents/DocumentDatabase';

import * as sdk from './firestoreSdk';
import {fromHostedFields, toHosted, toHostedFields} from './hostedValues';

const documentReads = {default: sdk.getDoc, server: sdk.getDocFromServer, cache: sdk.getDocFromCache};
const queryReads = {default: sdk.getDocs, server: sdk.getDocsFromServer, cache: sdk.getDocsFromCache};
const anywhere: {source: ReadSource} = {source: 'default'};

/** What batches and transactions have in common. */
type Writer = {
  set(reference: sdk.DocumentReference, fields: sdk.DocumentData, options: {merge: boolean}): unknown;
  update(reference: sdk.DocumentReference, fields: sdk.DocumentData): unknown;
  delete(reference: sdk.DocumentReference): unknown;
};

/** What the client knows of a snapshot that marks the end of a page. */
const originals = new WeakMap<object, sdk.DocumentSnapshot>();

/** The app's interface over the hosted database's own client. Another one may take its place. */
export function createHostedDatabase(getFirestore: () => sdk.Firestore): DocumentDatabase {
  const find = ({path}: {path: string}) => sdk.doc(getFirestore(), path);

  /** A client that was ended calls that an error of all who still listen. */
  function untilEnded(onError: (error: Error) => void) {
    const firestore = getFirestore();
    return (error: Error) => {
      if (firestore === getFirestore()) onError(error);
    };
  }

  function toSnapshot(original: sdk.DocumentSnapshot): DocumentSnapshot {
    const {fromCache, hasPendingWrites} = original.metadata;
    const snapshot: DocumentSnapshot = {
      id: original.id,
      ref: toReference(original.ref),
      exists: original.exists(),
      metadata: {fromCache, hasPendingWrites},
      data() {
        const fields = original.data();
        return fields && fromHostedFields(fields);
      },
    };
    originals.set(snapshot, original);
    return snapshot;
  }

  function toQuerySnapshot({docs, metadata}: sdk.QuerySnapshot): QuerySnapshot {
    const {fromCache, hasPendingWrites} = metadata;
    return {
      docs: docs.map(document => toSnapshot(document) as QueryDocumentSnapshot),
      empty: docs.length === 0,
      metadata: {fromCache, hasPendingWrites},
    };
  }

  const toReference = (reference: sdk.DocumentReference): DocumentReference => ({
    id: reference.id,
    path: reference.path,
    collection: name => toCollection(sdk.collection(reference, name)),
    get: async ({source} = anywhere) => toSnapshot(await documentReads[source](reference)),
    onSnapshot: (options, onNext, onError) =>
      sdk.onSnapshot(reference, options, snapshot => onNext(toSnapshot(snapshot)), untilEnded(onError)),
    // The client throws at once where it refuses the fields.
    set: async (fields, options = {merge: false}) => sdk.setDoc(reference, toHostedFields(fields), options),
    update: async fields => sdk.updateDoc(reference, toHostedFields(fields)),
    delete: async () => sdk.deleteDoc(reference),
  });

  function toQuery(query: sdk.Query): Query {
    const refine = (constraint: sdk.QueryConstraint) => toQuery(sdk.query(query, constraint));
    return {
      where: (fieldPath, opStr, value) => refine(toFilter({fieldPath, opStr, value})),
      whereAny: filters => toQuery(sdk.query(query, sdk.or(...filters.map(toFilter)))),
      orderBy: (fieldPath, direction) => refine(sdk.orderBy(toFieldPath(fieldPath), direction)),
      limit: count => refine(sdk.limit(count)),
      startAfter: (...values: unknown[]) =>
        refine(sdk.startAfter(...values.map(value => originals.get(Object(value)) ?? toHosted(value)))),
      count: async () => (await sdk.getCountFromServer(query)).data().count,
      get: async ({source} = anywhere) => toQuerySnapshot(await queryReads[source](query)),
      onSnapshot: (options, onNext, onError) =>
        sdk.onSnapshot(query, options, snapshot => onNext(toQuerySnapshot(snapshot)), untilEnded(onError)),
    };
  }

  const toCollection = (collection: sdk.CollectionReference): CollectionReference => ({
    ...toQuery(collection),
    path: collection.path,
    doc: id => toReference(sdk.doc(collection, id)),
    add: async fields => toReference(await sdk.addDoc(collection, toHostedFields(fields))),
  });

  const toWrites = (target: Writer): Omit<WriteBatch, 'commit'> => ({
    set: (document, fields, options = {merge: false}) =>
      void target.set(find(document), toHostedFields(fields), options),
    update: (document, fields) => void target.update(find(document), toHostedFields(fields)),
    delete: document => void target.delete(find(document)),
  });

  return {
    doc: path => toReference(sdk.doc(getFirestore(), path)),
    collection: path => toCollection(sdk.collection(getFirestore(), path)),
    batch() {
      const batch = sdk.writeBatch(getFirestore());
      return {...toWrites(batch), commit: () => batch.commit()};
    },
    waitForPendingWrites: () => sdk.waitForPendingWrites(getFirestore()),
    runTransaction: update =>
      sdk.runTransaction(getFirestore(), transaction =>
        update({
          get: async document => toSnapshot(await transaction.get(find(document))),
          ...toWrites(transaction),
        }),
      ),
  };
}

const toFieldPath = (fieldPath: string) => (fieldPath === documentId ? sdk.documentId() : fieldPath);

const toFilter = ({fieldPath, opStr, value}: FieldFilter) =>
  sdk.where(toFieldPath(fieldPath), opStr, toHosted(value));
