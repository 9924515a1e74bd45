/** One list for every "nothing there", so that screens see no change. */
export const EMPTY_LIST: never[] = [];
Object.freeze(EMPTY_LIST);
