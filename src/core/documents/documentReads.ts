import {type ValueCursor} from '#/core/records/ValueCursor';
import {
  documentId,
  type Direction,
  type DocumentReference,
  type DocumentSnapshot,
  type FieldFilter,
  type Fields,
  type Query,
  type QueryDocumentSnapshot,
} from '#/platform/documents/DocumentDatabase';
import {DocumentDatabaseError} from '#/platform/documents/DocumentDatabaseError';
import {documentDatabase} from '#/platform/services';

import {type CollectionReference, type DocumentOrder, type DocumentRecord} from './DocumentRecord';
import {getFromServer} from './getFromServer';

const releasedOnly: FieldFilter = {fieldPath: 'status', opStr: '==', value: 'prod'};

const toRecord = <Document>(snapshot: DocumentSnapshot) =>
  ({id: snapshot.id, ...snapshot.data()}) as Document;

const innerReads = new Map<string, Promise<Record<string, Fields>>>();

/** By id; all of them when no ids are given. Lists that load at the same time share one read of what both hold. */
function readInnerDocuments(parent: DocumentReference, innerCollection: string, innerIds: readonly string[]) {
  const all = parent.collection(innerCollection);
  const key = [all.path, ...innerIds].join('/');
  let reading = innerReads.get(key);
  if (!reading) {
    reading = (innerIds.length ? all.where(documentId, 'in', innerIds) : all)
      .get()
      .then(({docs}) => Object.fromEntries(docs.map(document => [document.id, document.data()])))
      .finally(() => innerReads.delete(key));
    innerReads.set(key, reading);
  }
  return reading;
}

async function withInnerDocuments<Document>(
  snapshot: DocumentSnapshot,
  innerCollection: string,
  innerIds: readonly string[],
) {
  const inner = await readInnerDocuments(snapshot.ref, innerCollection, innerIds);
  return {...toRecord<Fields>(snapshot), [innerCollection]: inner} as Document;
}

const toRecords = <Document>(
  snapshots: readonly QueryDocumentSnapshot[],
  innerCollection?: string,
  innerIds: readonly string[] = [],
): Promise<Document[]> | Document[] =>
  innerCollection
    ? Promise.all(snapshots.map(each => withInnerDocuments<Document>(each, innerCollection, innerIds)))
    : snapshots.map(toRecord<Document>);

function refine(query: Query, filters: readonly FieldFilter[], order?: DocumentOrder, limit?: number) {
  let refined = query;
  for (const {fieldPath, opStr, value} of filters) refined = refined.where(fieldPath, opStr, value);
  if (order) refined = refined.orderBy(order.fieldPath, order.directionStr);
  return limit ? refined.limit(limit) : refined;
}

const collectionOf = ({collectionName, docId, subcollectionName}: CollectionReference) =>
  documentDatabase.collection(
    docId && subcollectionName ? `${collectionName}/${docId}/${subcollectionName}` : collectionName,
  );

/** Equal values keep a fixed order by their ids, so that no page repeats or skips one. */
function pageOf(ordered: Query, size: number, direction: Direction, cursor?: ValueCursor | null) {
  const query = ordered.orderBy(documentId, direction).limit(size);
  return cursor ? query.startAfter(cursor.value, cursor.id) : query;
}

function cursorAfter(page: readonly QueryDocumentSnapshot[], fieldPath: string): ValueCursor | null {
  const last = page.at(-1);
  return last ? {value: last.data()[fieldPath] as ValueCursor['value'], id: last.id} : null;
}

export async function getDocuments<Document = DocumentRecord>(
  collection: string,
  filters: readonly FieldFilter[] = [],
  order?: DocumentOrder,
  limit?: number,
  innerCollection?: string,
  innerIds?: readonly string[],
): Promise<Document[]> {
  const {docs, metadata} = await refine(documentDatabase.collection(collection), filters, order, limit).get();
  // Without a network, what this device has never read looks like what isn't there.
  if (docs.length === 0 && metadata.fromCache)
    throw new DocumentDatabaseError('unavailable', `Nothing of ${collection} is in the cache.`);
  return toRecords<Document>(docs, filters.length ? innerCollection : undefined, innerIds);
}

/** From the server. Callers keep each list of ids within what one request may hold. */
export async function getDocumentsByIds<Document = DocumentRecord>(
  collection: string,
  filters: readonly FieldFilter[] = [],
  innerCollection?: string,
  innerIds?: readonly string[],
): Promise<Document[]> {
  const {docs} = await getFromServer(refine(documentDatabase.collection(collection), filters));
  return toRecords<Document>(docs, innerCollection, innerIds);
}

/** From the server. With an order and no filters only what is released. */
export async function getInnerDocuments<Document = DocumentRecord>(
  collection: string,
  id: string,
  innerCollection: string,
  order?: DocumentOrder | null,
  filters?: readonly FieldFilter[] | null,
  limit?: number | null,
  waitMs?: number,
): Promise<Document[]> {
  return readOrdered(`${collection}/${id}/${innerCollection}`, order, filters, limit, false, waitMs);
}

/** As `getInnerDocuments`, one level deeper. */
export async function getNestedDocuments<Document = DocumentRecord>(
  collection: string,
  id: string,
  innerCollection: string,
  innerId: string,
  nestedCollection: string,
  order?: DocumentOrder | null,
  filters?: readonly FieldFilter[] | null,
  limit?: number | null,
  skipsStatus = false,
): Promise<Document[]> {
  const path = `${collection}/${id}/${innerCollection}/${innerId}/${nestedCollection}`;
  return readOrdered(path, order, filters, limit, skipsStatus);
}

async function readOrdered<Document>(
  path: string,
  order: DocumentOrder | null | undefined,
  filters: readonly FieldFilter[] | null | undefined,
  limit: number | null | undefined,
  skipsStatus: boolean,
  waitMs?: number,
) {
  const given = filters?.length ? filters : order && !skipsStatus ? [releasedOnly] : [];
  const query = refine(documentDatabase.collection(path), given, order ?? undefined, limit ?? undefined);
  return (await getFromServer(query, waitMs)).docs.map(toRecord<Document>);
}

export async function getDocumentById<Document = DocumentRecord>(
  collection: string,
  id: string,
  innerCollection?: string,
  innerIds: readonly string[] = [],
): Promise<Document | null> {
  const snapshot = await documentDatabase.doc(`${collection}/${id}`).get();
  if (!snapshot.exists) return null;
  return innerCollection ? withInnerDocuments(snapshot, innerCollection, innerIds) : toRecord(snapshot);
}

/** The fields alone. */
export async function getInnerDocumentById<Document = Fields>(
  collection: string,
  id: string,
  innerCollection: string,
  innerId: string,
): Promise<Document | null> {
  const snapshot = await documentDatabase.doc(`${collection}/${id}/${innerCollection}/${innerId}`).get();
  return (snapshot.data() as Document | undefined) ?? null;
}

/** From the server; the first page also counts what there is in all. */
export async function getDocumentsWithPagination<Document = DocumentRecord>(
  reference: CollectionReference,
  pageSize: number,
  cursor: ValueCursor | null | undefined,
  order: DocumentOrder,
  filters: readonly FieldFilter[] = [],
  innerCollection?: string,
  innerIds?: readonly string[],
) {
  const all = refine(collectionOf(reference), filters, order);
  const {docs} = await getFromServer(pageOf(all, pageSize, order.directionStr, cursor));
  const [data, totalCount] = await Promise.all([
    toRecords<Document>(docs, innerCollection, innerIds),
    cursor ? undefined : all.count(),
  ]);
  return {
    data,
    lastVisible: cursorAfter(docs, order.fieldPath),
    ...(totalCount === undefined ? {} : {totalCount, totalPages: Math.ceil(totalCount / pageSize)}),
  };
}

export async function getDocumentsWithValueCursor<Document = DocumentRecord>(
  reference: CollectionReference,
  pageSize: number,
  orderField: string,
  direction: Direction,
  cursor?: ValueCursor | null,
  filters: readonly FieldFilter[] = [],
  innerCollection?: string,
  innerIds?: readonly string[],
) {
  const all = refine(collectionOf(reference), filters, {fieldPath: orderField, directionStr: direction});
  const {docs} = await pageOf(all, pageSize, direction, cursor).get();
  return {
    data: await toRecords<Document>(docs, innerCollection, innerIds),
    nextCursor: cursorAfter(docs, orderField),
  };
}
