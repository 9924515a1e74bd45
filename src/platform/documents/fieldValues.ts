/**
 * What a write can ask of the server instead of giving a value. Plain records, so that a write can wait
 * in storage. The database keeps names in double underscores for itself, so no stored field looks like one.
 */
export type FieldValue =
  | {__fieldValue__: 'delete'}
  | {__fieldValue__: 'serverTimestamp'}
  | {__fieldValue__: 'increment'; by: number}
  | {__fieldValue__: 'arrayUnion'; values: readonly unknown[]};

/** Removes the field. For updates and merged sets. */
export const deleteField = (): FieldValue => ({__fieldValue__: 'delete'});
export const serverTimestamp = (): FieldValue => ({__fieldValue__: 'serverTimestamp'});
export const increment = (by: number): FieldValue => ({__fieldValue__: 'increment', by});
/** Appends the values that the list doesn't hold yet. */
export const arrayUnion = (...values: unknown[]): FieldValue => ({__fieldValue__: 'arrayUnion', values});

export const isFieldValue = (value: unknown): value is FieldValue =>
  typeof value === 'object' && value !== null && '__fieldValue__' in value;
