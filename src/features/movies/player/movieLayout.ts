/** Where the middle of an upright window's picture lies, of its height. */
export const PICTURE_CENTRE = 0.4;
