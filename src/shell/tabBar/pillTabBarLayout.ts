import {PixelRatio} from 'react-native';
import {type EdgeInsets} from 'react-native-safe-area-context';

import {ETabBarVariant} from '#/core/constants/enumerations/ETabBarVariant';
import {CONTROL_MAX_WIDTH} from '#/core/scaling/layoutConstants';
import {DEFAULT_TAB_BAR_HEIGHT, horizontalScale, verticalScale} from '#/core/scaling/scaling';

/** The pill's two designs: liquid glass, or the one that goes with Home's refresh. */
export type PillLook = 'pill' | 'refresh';

// Design units.
const SIDE_MARGIN = {pill: 20, refresh: 16};
const PADDING = 4;
const PILL_HEIGHT = 62;
const PLATE_HEIGHT = 54;
const PLATE_SHARE = 0.31;
const SCRIM_OVERHANG = 28;
const BOTTOM_GAP = 10;

/** Room for an icon with its label, which don't scale with the window's height. */
const LOWEST_CLASSIC_BAR = 49;

/** Of the white plate behind the active tab. */
export const TAB_PLATE_ALPHA = 0.14;

export type PillTabBarLayout = ReturnType<typeof getPillTabBarLayout>;

/** Where everything in the floating pill lies. Neighbouring resting places of the plate are `step` apart. */
export function getPillTabBarLayout(windowWidth: number, tabCount: number, look: PillLook = 'pill') {
  const pillWidth = Math.min(windowWidth - 2 * horizontalScale(SIDE_MARGIN[look]), CONTROL_MAX_WIDTH);
  const pillHeight = verticalScale(PILL_HEIGHT);
  const padding = horizontalScale(PADDING);
  const inner = pillWidth - 2 * padding;
  const plateWidth = look === 'refresh' ? inner / Math.max(1, tabCount) : inner * PLATE_SHARE;
  const plateHeight = verticalScale(PLATE_HEIGHT);
  const step = tabCount > 1 ? (inner - plateWidth) / (tabCount - 1) : 0;
  return {
    pillLeft: (windowWidth - pillWidth) / 2,
    pillWidth,
    pillHeight,
    padding,
    plateWidth,
    plateHeight,
    plateTop: (pillHeight - plateHeight) / 2,
    step,
    rowInset: padding + plateWidth / 2 - step / 2,
    scrimOverhang: PixelRatio.roundToNearestPixel(verticalScale(SCRIM_OVERHANG)),
  };
}

export const getTabBarBottomPadding = (insets: EdgeInsets, variant: ETabBarVariant) =>
  variant === ETabBarVariant.B ? insets.bottom + verticalScale(BOTTOM_GAP) : insets.bottom;

export const getTabBarHeight = (insets: EdgeInsets, variant: ETabBarVariant) =>
  getTabBarBottomPadding(insets, variant) +
  (variant === ETabBarVariant.B
    ? verticalScale(PILL_HEIGHT)
    : Math.max(DEFAULT_TAB_BAR_HEIGHT, LOWEST_CLASSIC_BAR));

/** How far the bar moves down to leave the screen with its shadow, or with its scrim. */
export const getRefreshTabBarHiddenOffset = (barHeight: number) => barHeight + verticalScale(BOTTOM_GAP);
export const getPillScrimHeight = (barHeight: number) => barHeight + verticalScale(SCRIM_OVERHANG);
