import {type ErrorId} from '#/core/constants/ErrorIds';
import {getRetryDelay} from '#/core/network/getRetryDelay';
import {clock} from '#/platform/clock/clock';
import {crashReporter} from '#/platform/crashReporter/crashReporter';
import {
  documentId,
  type Fields,
  type Readable,
  type SnapshotMetadata,
} from '#/platform/documents/DocumentDatabase';
import {documentDatabase} from '#/platform/services';
import {type Unsubscribe} from '#/platform/signal';

import {type DocumentRecord} from './DocumentRecord';
import {hasErrorCode} from './hasErrorCode';
import {readFields} from './readDocument';

/** Tells the fields as the server has them: own writes only once they have arrived there. */
export function listenForDocumentChanges<Document = Fields>(
  collection: string,
  id: string,
  onData: (fields: Document) => void,
  onMissing?: () => void,
): Unsubscribe {
  let told: string | undefined;
  return keepSubscribed({
    target: documentDatabase.doc(`${collection}/${id}`),
    // Tells when a pending write has arrived.
    includeMetadataChanges: true,
    errorId: 'firestoreListenForDocumentChangesFailed',
    onSnapshot(snapshot) {
      const {exists, metadata} = snapshot;
      if (!exists) {
        told = undefined;
        // What the cache doesn't hold may well exist.
        if (!metadata.fromCache) onMissing?.();
        return;
      }
      const fields = readFields<Document>(snapshot);
      const text = JSON.stringify(fields);
      if (!fields || metadata.hasPendingWrites || text === told) return;
      told = text;
      onData(fields);
    },
  });
}

/** Tells all documents, or those whose ids begin with the prefix, own writes at once. */
export function listenForInnerCollectionChanges<Document = DocumentRecord>(
  collection: string,
  id: string,
  innerCollection: string,
  onDocuments: (documents: Document[]) => void,
  idPrefix?: string,
): Unsubscribe {
  const all = documentDatabase.collection(`${collection}/${id}/${innerCollection}`);
  return keepSubscribed({
    target: idPrefix
      ? all.where(documentId, '>=', idPrefix).where(documentId, '<', afterPrefix(idPrefix))
      : all,
    includeMetadataChanges: false,
    errorId: 'firestoreListenForInnerCollectionChangesFailed',
    isFinal: error => hasErrorCode(error, 'permission-denied'),
    onSnapshot: ({docs}) =>
      onDocuments(
        docs.flatMap(document => {
          const fields = readFields<Document>(document);
          return fields ? {...fields, id: document.id} : [];
        }),
      ),
  });
}

const afterPrefix = (prefix: string) =>
  prefix.slice(0, -1) + String.fromCharCode(prefix.charCodeAt(prefix.length - 1) + 1);

type Subscription<Snapshot> = {
  target: Readable<Snapshot>;
  includeMetadataChanges: boolean;
  errorId: ErrorId;
  onSnapshot: (snapshot: Snapshot) => void;
  /** Errors after which nobody subscribes again. */
  isFinal?: (error: Error) => boolean;
};

/** An error ends the client's subscription: this starts a new one, after a wait that grows with each failure. */
function keepSubscribed<Snapshot extends {metadata: SnapshotMetadata}>(
  subscription: Subscription<Snapshot>,
): Unsubscribe {
  const {target, includeMetadataChanges, errorId, onSnapshot, isFinal} = subscription;
  let failures = 0;
  let stop: () => void;
  const subscribe = () => {
    stop = target.onSnapshot(
      {includeMetadataChanges},
      snapshot => {
        // The cache answers before every refusal of the server, too.
        if (!snapshot.metadata.fromCache) failures = 0;
        onSnapshot(snapshot);
      },
      error => {
        if (!failures) crashReporter.recordError(error, errorId);
        if (isFinal?.(error)) return;
        stop = clock.after(getRetryDelay(++failures), subscribe);
      },
    );
  };
  subscribe();
  return () => stop();
}
