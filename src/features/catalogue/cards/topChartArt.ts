import {horizontalScale} from '#/core/scaling/scaling';

export const REFRESH_TOP_CHART_ITEM_WIDTH = 132;
export const REFRESH_TOP_CHART_GAP = 16;
export const REFRESH_TOP_CHART_LEADING_INSET = 8;

/** There is no number art beyond it. */
export const LAST_RANK = 9;

const GLOW_OVERHANG = 19;
/** The room that the cards' light needs above them. */
export const getRefreshTopChartGlowOverhang = () => GLOW_OVERHANG * horizontalScale(1);
