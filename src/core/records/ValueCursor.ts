/** Where the next page of an ordered list starts: the last document's value of the order field, and its id. */
export type ValueCursor = {value: string | number; id: string};
