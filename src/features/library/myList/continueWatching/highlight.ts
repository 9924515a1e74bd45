/** Of a series whose continuation has just come out. */
export const HIGHLIGHT = '#F7E6A4';
