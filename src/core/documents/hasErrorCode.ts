/** The database's client may put its own name before a code, as in "firestore/unavailable". */
export const hasErrorCode = (error: unknown, code: string) =>
  error instanceof Error && 'code' in error && String(error.code).endsWith(code);
