/** Of the sheet with the episodes and the description. */
export const SHEET_COLOR = '#0E0E20';
/** On both sides of its content, in design units. */
export const SHEET_PADDING = 20;
