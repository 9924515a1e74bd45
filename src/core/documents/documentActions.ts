import {type DocumentReference, type Fields, type WriteBatch} from '#/platform/documents/DocumentDatabase';
import {documentDatabase} from '#/platform/services';

import {readFields} from './readDocument';

/** Deletes, updates or sets, in this order of precedence. Without data only a deletion does anything. */
type Operation = {data?: Fields; isDelete?: boolean; isUpdate?: boolean; isMerge?: boolean};
type DocumentOperation = Operation & {collection: string; docId: string};
type InnerDocumentOperation = Operation & {id: string};

function addTo(batch: WriteBatch, document: DocumentReference, operation: Operation) {
  const {data, isDelete, isUpdate, isMerge = false} = operation;
  if (isDelete) batch.delete(document);
  else if (data && isUpdate) batch.update(document, data);
  else if (data) batch.set(document, data, {merge: isMerge});
}

/** Updates the fields of a document that exists, or deletes it. */
export async function actionDocument(collection: string, id: string, data: Fields, isDelete = false) {
  const document = documentDatabase.doc(`${collection}/${id}`);
  await (isDelete ? document.delete() : document.update(data));
}

export async function actionInnerDocument(
  collection: string,
  id: string,
  innerCollection: string,
  data: Fields,
  isDelete: boolean,
  isUpdate: boolean,
  innerId: string,
) {
  const document = documentDatabase.doc(`${collection}/${id}/${innerCollection}/${innerId}`);
  if (isDelete) await document.delete();
  else if (isUpdate) await document.update(data);
  else await document.set(data);
}

/** Writes a document, one below it and, if given, one below that, all or none. */
export async function actionBatchDocuments(
  parent: DocumentOperation,
  child: DocumentOperation,
  grandchild?: DocumentOperation,
) {
  const batch = documentDatabase.batch();
  let path = '';
  for (const operation of grandchild ? [parent, child, grandchild] : [parent, child]) {
    path += `${path && '/'}${operation.collection}/${operation.docId}`;
    addTo(batch, documentDatabase.doc(path), operation);
  }
  await batch.commit();
  return true;
}

export const actionBatchInnerDocuments = (
  collection: string,
  id: string,
  innerCollection: string,
  operations: readonly InnerDocumentOperation[],
) =>
  actionBatchAcrossInnerCollections(
    collection,
    id,
    operations.map(operation => ({...operation, innerCollection})),
  );

export async function actionBatchAcrossInnerCollections(
  collection: string,
  id: string,
  operations: readonly (InnerDocumentOperation & {innerCollection: string})[],
) {
  const batch = documentDatabase.batch();
  for (const operation of operations) {
    const path = `${collection}/${id}/${operation.innerCollection}/${operation.id}`;
    addTo(batch, documentDatabase.doc(path), operation);
  }
  await batch.commit();
}

/** Gives the document's fields, or writes the initial ones and gives those. */
export const getOrCreateInnerDocument = <Document extends Fields>(
  collection: string,
  id: string,
  innerCollection: string,
  innerId: string,
  initialData: Document,
) =>
  documentDatabase.runTransaction(async transaction => {
    const document = documentDatabase.doc(`${collection}/${id}/${innerCollection}/${innerId}`);
    const snapshot = await transaction.get(document);
    if (snapshot.exists) return readFields<Document>(snapshot) ?? initialData;
    transaction.set(document, initialData);
    return initialData;
  });
