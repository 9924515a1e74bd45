import {horizontalScale} from '#/core/scaling/scaling';
import {type ScreenSize} from '#/ui/dimensions/DimensionsInfo';

/** Of the cards of one row. */
export type CardSize = {width: number; height: number; gap: number; borderRadius?: number};

/** How much of the list's width one card takes. */
const CARD_SHARES: Record<ScreenSize, number> = {compact: 0.36, medium: 0.32, expanded: 0.28, large: 0.28};
const NARROW_CARD_SHARE = 0.283;

export const getSeriesCardWidth = (listWidth: number, size: ScreenSize, isNarrow = false) =>
  listWidth * (isNarrow ? NARROW_CARD_SHARE : CARD_SHARES[size]);

export const getSeriesCardGap = (isNarrow = false) => horizontalScale(isNarrow ? 6 : 8);

export const getGridCardWidth = (listWidth: number, columns: number) =>
  (listWidth - horizontalScale(24 + 8 * columns)) / columns;
