import {type Unsubscribe} from '../signal';

export type Fields = Record<string, unknown>;

/** Stands for the document's id where a query takes a field path. */
export const documentId = '__name__';

type ComparisonOperator =
  '==' | '!=' | '<' | '<=' | '>' | '>=' | 'in' | 'array-contains' | 'array-contains-any';
export type Direction = 'asc' | 'desc';
export type FieldFilter = {fieldPath: string; opStr: ComparisonOperator; value: unknown};

/**
 * Where a read is answered from. `default` asks the server and falls back to what was read before when
 * the server can't be reached; the other two fail instead.
 */
export type ReadSource = 'default' | 'server' | 'cache';

export type SnapshotMetadata = {fromCache: boolean; hasPendingWrites: boolean};

export interface DocumentSnapshot {
  readonly id: string;
  readonly ref: DocumentReference;
  readonly exists: boolean;
  readonly metadata: SnapshotMetadata;
  /** A copy of the fields, nothing when the document doesn't exist. */
  data(): Fields | undefined;
}

export interface QueryDocumentSnapshot extends DocumentSnapshot {
  data(): Fields;
}

export interface QuerySnapshot {
  readonly docs: readonly QueryDocumentSnapshot[];
  readonly empty: boolean;
  readonly metadata: SnapshotMetadata;
}

/** A document or a query: both are read once or watched. */
export interface Readable<Snapshot> {
  get(options?: {source: ReadSource}): Promise<Snapshot>;
  /** After an error the subscription is over. */
  onSnapshot(
    options: {includeMetadataChanges: boolean},
    onNext: (snapshot: Snapshot) => void,
    onError: (error: Error) => void,
  ): Unsubscribe;
}

/**
 * Writes show at once in what this client reads. Their promises settle when the server has answered:
 * offline that is after the connection returns.
 */
export interface DocumentReference extends Readable<DocumentSnapshot> {
  readonly id: string;
  readonly path: string;
  collection(name: string): CollectionReference;
  set(fields: Fields, options?: {merge: boolean}): Promise<void>;
  /** Keys may be dotted paths. Fails with "not-found" when the document doesn't exist. */
  update(fields: Fields): Promise<void>;
  delete(): Promise<void>;
}

export interface Query extends Readable<QuerySnapshot> {
  where(fieldPath: string, operator: ComparisonOperator, value: unknown): Query;
  /** Keeps the documents that pass at least one of the filters. */
  whereAny(filters: readonly FieldFilter[]): Query;
  orderBy(fieldPath: string, direction?: Direction): Query;
  limit(count: number): Query;
  /** Takes the last document of a page, or its values in the order of the `orderBy` calls. */
  startAfter(snapshot: DocumentSnapshot): Query;
  startAfter(...values: unknown[]): Query;
  /** Counted by the server. */
  count(): Promise<number>;
}

export interface CollectionReference extends Query {
  readonly path: string;
  doc(id: string): DocumentReference;
  /** Writes a new document under a generated id. */
  add(fields: Fields): Promise<DocumentReference>;
}

/** All of it is written, or nothing. */
export interface WriteBatch {
  set(document: DocumentReference, fields: Fields, options?: {merge: boolean}): void;
  update(document: DocumentReference, fields: Fields): void;
  delete(document: DocumentReference): void;
  commit(): Promise<void>;
}

/** Reads come before writes. Needs the server. */
interface Transaction extends Omit<WriteBatch, 'commit'> {
  get(document: DocumentReference): Promise<DocumentSnapshot>;
}

export interface DocumentDatabase {
  doc(path: string): DocumentReference;
  collection(path: string): CollectionReference;
  batch(): WriteBatch;
  /** Runs `update` again when another client has changed what it read. */
  runTransaction<Result>(update: (transaction: Transaction) => Promise<Result>): Promise<Result>;
  /** Until the server has answered what was written before. It may never be reached. */
  waitForPendingWrites(): Promise<void>;
}
