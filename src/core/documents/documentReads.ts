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
  type QuerySnapshot,
} from '#/platform/documents/DocumentDatabase';
import {DocumentDatabaseError} from '#/platform/documents/DocumentDatabaseError';
import {documentDatabase} from '#/platform/services';

import {type CollectionReference, type DocumentOrder, type DocumentRecord} from './DocumentRecord';
import {getFromServer} from './getFromServer';
import {readFields, readRecord} from './readDocument';

const releasedOnly: FieldFilter = {fieldPath: 'status', opStr: '==', value: 'prod'};

/** A document that can be used. */
type Found<Document> = {snapshot: QueryDocumentSnapshot; record: Document};

const findUsable = <Document>(snapshots: readonly QueryDocumentSnapshot[]) =>
  snapshots.flatMap((snapshot): Found<Document>[] => {
    const record = readRecord<Document>(snapshot);
    return record ? [{snapshot, record}] : [];
  });

/** What is left out makes room for what follows it: a page that isn't full is the last one. */
async function readPage<Document>(
  query: Query,
  size: number | undefined,
  read: (query: Query) => Promise<QuerySnapshot>,
): Promise<Found<Document>[]> {
  const {docs} = await read(size ? query.limit(size) : query);
  const found = findUsable<Document>(docs);
  const last = docs.at(-1);
  const isFull = docs.length === size && found.length < size;
  if (!last || !isFull) return found;
  return [...found, ...(await readPage<Document>(query.startAfter(last), size - found.length, read))];
}

const innerReads = new Map<string, Promise<Record<string, Fields>>>();

/** By id; all of them when no ids are given. Lists that load at the same time share one read of what both hold. */
function readInnerDocuments(parent: DocumentReference, innerCollection: string, innerIds: readonly string[]) {
  const all = parent.collection(innerCollection);
  const key = [all.path, ...innerIds].join('/');
  let reading = innerReads.get(key);
  if (!reading) {
    reading = (innerIds.length ? all.where(documentId, 'in', innerIds) : all)
      .get()
      .then(({docs}) => Object.fromEntries(docs.map(document => [document.id, readFields(document) ?? {}])))
      .finally(() => innerReads.delete(key));
    innerReads.set(key, reading);
  }
  return reading;
}

async function withInnerDocuments<Document>(
  {ref}: DocumentSnapshot,
  record: Document,
  innerCollection: string,
  innerIds: readonly string[],
): Promise<Document> {
  return {...record, [innerCollection]: await readInnerDocuments(ref, innerCollection, innerIds)};
}

const toRecords = <Document>(
  found: readonly Found<Document>[],
  innerCollection?: string,
  innerIds: readonly string[] = [],
): Promise<Document[]> | Document[] =>
  innerCollection
    ? Promise.all(
        found.map(({snapshot, record}) => withInnerDocuments(snapshot, record, innerCollection, innerIds)),
      )
    : found.map(({record}) => record);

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
function from(ordered: Query, direction: Direction, cursor?: ValueCursor | null) {
  const query = ordered.orderBy(documentId, direction);
  return cursor ? query.startAfter(cursor.value, cursor.id) : query;
}

function cursorAfter(page: readonly Found<unknown>[], fieldPath: string): ValueCursor | null {
  const last = page.at(-1)?.snapshot;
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
  return toRecords(findUsable<Document>(docs), filters.length ? innerCollection : undefined, innerIds);
}

/** From the server. Callers keep each list of ids within what one request may hold. */
export async function getDocumentsByIds<Document = DocumentRecord>(
  collection: string,
  filters: readonly FieldFilter[] = [],
  innerCollection?: string,
  innerIds?: readonly string[],
): Promise<Document[]> {
  const {docs} = await getFromServer(refine(documentDatabase.collection(collection), filters));
  return toRecords(findUsable<Document>(docs), innerCollection, innerIds);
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
  const query = refine(documentDatabase.collection(path), given, order ?? undefined);
  return toRecords(await readPage<Document>(query, limit ?? undefined, page => getFromServer(page, waitMs)));
}

export async function getDocumentById<Document = DocumentRecord>(
  collection: string,
  id: string,
  innerCollection?: string,
  innerIds: readonly string[] = [],
): Promise<Document | null> {
  const snapshot = await documentDatabase.doc(`${collection}/${id}`).get();
  const record = snapshot.exists && readRecord<Document>(snapshot);
  if (!record) return null;
  return innerCollection ? withInnerDocuments(snapshot, record, innerCollection, innerIds) : record;
}

/** The fields alone. */
export async function getInnerDocumentById<Document = Fields>(
  collection: string,
  id: string,
  innerCollection: string,
  innerId: string,
): Promise<Document | null> {
  const snapshot = await documentDatabase.doc(`${collection}/${id}/${innerCollection}/${innerId}`).get();
  return (snapshot.exists && readFields<Document>(snapshot)) || null;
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
  const page = await readPage<Document>(from(all, order.directionStr, cursor), pageSize, getFromServer);
  const [data, totalCount] = await Promise.all([
    toRecords(page, innerCollection, innerIds),
    cursor ? undefined : all.count(),
  ]);
  return {
    data,
    lastVisible: cursorAfter(page, order.fieldPath),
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
  const page = await readPage<Document>(from(all, direction, cursor), pageSize, query => query.get());
  return {
    data: await toRecords(page, innerCollection, innerIds),
    nextCursor: cursorAfter(page, orderField),
  };
}
