import {type Direction, type Fields} from '#/platform/documents/DocumentDatabase';

/** A document's fields with its id; a stored field `id` wins. */
export type DocumentRecord = Fields & {id: string};

export type DocumentOrder = {fieldPath: string; directionStr: Direction};

/** A top-level collection or, with both optional names, one below a document of it. */
export type CollectionReference = {collectionName: string; docId?: string; subcollectionName?: string};
