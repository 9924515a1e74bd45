import {horizontalScale, verticalScale} from '#/core/scaling/scaling';
import {type ScreenSize} from '#/ui/dimensions/DimensionsInfo';

const CARDS_PER_PAGE: Record<ScreenSize, number> = {compact: 1, medium: 2, expanded: 2, large: 3};
const CARD_WIDTH = 343;
const CARD_HEIGHT = 545;
/** Of a low window: the moods stay in view above the cards. */
const HIGHEST_SHARE = 0.74;

/** The cards of one page: how many, and how large. */
export function getVibeLayout(
  windowHeight: number,
  effectiveWidth: number,
  contentWidth: number,
  size: ScreenSize,
) {
  const gap = horizontalScale(16);
  const fullHeight = verticalScale(CARD_HEIGHT);
  const height = Math.min(fullHeight, windowHeight * HIGHEST_SHARE);
  const widest = effectiveWidth - 2 * gap;
  if (height === fullHeight) {
    const count = CARDS_PER_PAGE[size];
    return {gap, height, count, width: Math.min(widest, (contentWidth - gap * (count + 1)) / count)};
  }
  const width = Math.min(widest, (height * CARD_WIDTH) / CARD_HEIGHT);
  return {gap, height, count: Math.max(1, Math.floor((contentWidth - gap) / (width + gap))), width};
}
