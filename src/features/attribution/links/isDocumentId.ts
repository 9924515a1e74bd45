/** Ids from links become part of a document's path: only what names one document there may pass. */
export const isDocumentId = (text: string | null | undefined): text is string =>
  Boolean(text) && text !== '.' && text !== '..' && !text?.includes('/');
