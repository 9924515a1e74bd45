/** In design units. */
export const TILE_HEIGHT = 81;
/** Beside and below it. */
export const TILE_SIDE = 12;
