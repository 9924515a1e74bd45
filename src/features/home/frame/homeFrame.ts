import {LARGE_SCREEN_MIN_WIDTH} from '#/core/scaling/layoutConstants';
import {deviceWidth, fontSize, horizontalScale, verticalScale} from '#/core/scaling/scaling';

// All of it is read in style factories: the window decides.

const LEAST_TOP = 44;
const LEAST_TOP_WHEN_WIDE = 12;

/** The search field stands beside the sub-tabs' labels, not above them. */
export const isHomeHeaderWide = () => deviceWidth > LARGE_SCREEN_MIN_WIDTH;

export const getHomeSearchHeight = () => horizontalScale(36);

/** Beside the labels; without the names while it is small. */
export const getHomeSearchWidth = (isSmall: boolean) =>
  isSmall ? getHomeSearchHeight() : Math.min(horizontalScale(240), deviceWidth * 0.27);

/** What the search field takes from the labels beside it. */
export const getHomeSearchRoom = (isSmall: boolean) =>
  getHomeSearchWidth(isSmall) + horizontalScale(isSmall ? 20 : 28);

const getTop = (topInset: number) => Math.max(topInset, isHomeHeaderWide() ? LEAST_TOP_WHEN_WIDE : LEAST_TOP);

/** The row with the search field, which lies over all sub-tabs. */
export const getHomeHeaderHeight = (topInset: number) => getTop(topInset) + horizontalScale(44);

/** Where the sub-tabs' labels begin. */
export const getHomeTabsTopOffset = (topInset: number) =>
  getTop(topInset) + (isHomeHeaderWide() ? horizontalScale(8) : horizontalScale(35) + 10);

/** In design units: a label's line, and the mark below it. */
const LABEL_HEIGHT = 20;
const MARK_HEIGHT = 6;

/** Where a sub-tab's own content begins: below the labels, however large the viewer wants texts. */
export const getHomeContentTop = (topInset: number) =>
  isHomeHeaderWide()
    ? getHomeHeaderHeight(topInset) + 8
    : Math.max(
        getTop(topInset) + horizontalScale(35) + verticalScale(40),
        getHomeTabsTopOffset(topInset) + fontSize(LABEL_HEIGHT) + horizontalScale(MARK_HEIGHT) + 4,
      );
