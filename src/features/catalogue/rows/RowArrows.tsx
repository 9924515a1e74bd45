/** Fingers need no buttons to move a row. */
export const RowArrows = () => null;
