/** By code, as the document database orders texts; a missing one comes first. */
export const compareTexts = (one = '', other = '') => (one === other ? 0 : one < other ? -1 : 1);
