import {type ScreenSize} from '#/ui/dimensions/DimensionsInfo';

/** Of My List's grids. */
export const NUM_COLUMNS_MAP: Readonly<Record<ScreenSize, number>> = {
  compact: 3,
  medium: 4,
  expanded: 6,
  large: 8,
};
