import {DESIGN_WIDTH} from '#/core/scaling/layoutConstants';

const LARGEST_RADIUS = 24;

/** A blur of a picture first cut to `resize` wide is that much softer once it fills its place. */
export const getBlurRadius = (blur = 0, resize = DESIGN_WIDTH) =>
  Math.min(LARGEST_RADIUS, (blur * DESIGN_WIDTH) / resize);
