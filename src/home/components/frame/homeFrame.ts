import {horizontalScale, verticalScale} from '#/core/scaling/scaling';

const LEAST_TOP = 44;

const getTop = (topInset: number) => Math.max(topInset, LEAST_TOP);

/** The row with the search field, which lies over all sub-tabs. */
export const getHomeHeaderHeight = (topInset: number) => getTop(topInset) + horizontalScale(44);

/** Where the sub-tabs' labels begin. */
export const getHomeTabsTopOffset = (topInset: number) => getTop(topInset) + horizontalScale(35);

/** Where a sub-tab's own content begins. */
export const getHomeContentTop = (topInset: number) => getHomeTabsTopOffset(topInset) + verticalScale(40);
