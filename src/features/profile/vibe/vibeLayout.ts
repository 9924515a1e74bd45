import {horizontalScale} from '#/core/scaling/scaling';
import {type ScreenSize} from '#/ui/dimensions/DimensionsInfo';

const CARDS_PER_PAGE: Record<ScreenSize, number> = {compact: 1, medium: 2, expanded: 2, large: 3};
const HEIGHT_TO_WIDTH = 545 / 343;
/** Of the window: the moods stay in view above the cards. */
const HIGHEST_SHARE = 0.74;

/** The cards of one page: how many, and how large. Where they can't be high, more of them stand side by side. */
export function getVibeLayout(
  windowHeight: number,
  effectiveWidth: number,
  contentWidth: number,
  size: ScreenSize,
) {
  const gap = horizontalScale(16);
  const fewest = CARDS_PER_PAGE[size];
  const width = Math.min(
    effectiveWidth - 2 * gap,
    (contentWidth - gap * (fewest + 1)) / fewest,
    (windowHeight * HIGHEST_SHARE) / HEIGHT_TO_WIDTH,
  );
  const count = Math.max(fewest, Math.floor((contentWidth - gap) / (width + gap)));
  return {gap, count, width, height: width * HEIGHT_TO_WIDTH};
}
