export type DocumentErrorCode =
  | 'aborted'
  | 'failed-precondition'
  | 'invalid-argument'
  | 'not-found'
  | 'permission-denied'
  | 'resource-exhausted'
  | 'unavailable';

export class DocumentDatabaseError extends Error {
  override name = 'DocumentDatabaseError';
  constructor(
    readonly code: DocumentErrorCode,
    message: string,
  ) {
    super(message);
  }
}
