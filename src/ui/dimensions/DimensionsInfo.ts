import {ENavLayout} from '#/core/constants/enumerations/ENavLayout';
import {
  LARGE_SCREEN_MIN_WIDTH,
  NAVIGATION_RAIL_EXPANDED_WIDTH,
  NAVIGATION_RAIL_WIDTH,
} from '#/core/scaling/layoutConstants';

export type ScreenSize = 'compact' | 'medium' | 'expanded' | 'large';

/** The window as screens see it, in layout points that no scaling touches. */
export type DimensionsInfo = {
  width: number;
  height: number;
  /** The width that scaled sizes follow. */
  effectiveWidth: number;
  isLargeScreen: boolean;
  isLandscape: boolean;
  screenSize: ScreenSize;
  /** Width of a 9:16 player as tall as the window. */
  playerWidth: number;
  navLayout: ENavLayout;
  railWidth: number;
  contentWidthWithoutRail: number;
  contentScreenSize: ScreenSize;
  /** Changes whenever the window's size does. */
  layoutBasis: string;
  /** How much larger than usual the viewer wants texts. */
  fontScale: number;
};

const PLAYER_ASPECT_RATIO = 9 / 16;
/** In points: a narrower picture has no room for controls and texts. */
export const NARROWEST_PICTURE = 320;
const LEAST_ROOM_BESIDE = 240;
const RAIL_MIN_HEIGHT = 480;
const RAIL_WIDTHS: Record<ENavLayout, number> = {
  [ENavLayout.Bar]: 0,
  [ENavLayout.Rail]: NAVIGATION_RAIL_WIDTH,
  [ENavLayout.RailExpanded]: NAVIGATION_RAIL_EXPANDED_WIDTH,
};

export function getScreenSize(width: number): ScreenSize {
  if (width >= 1100) return 'large';
  if (width >= 840) return 'expanded';
  return width >= 600 ? 'medium' : 'compact';
}

type NavLayoutFacts = {screenSize: ScreenSize; height: number; isRailPlatform: boolean};

export function getNavLayout({screenSize, height, isRailPlatform}: NavLayoutFacts) {
  if (!isRailPlatform || screenSize === 'compact' || height < RAIL_MIN_HEIGHT) return ENavLayout.Bar;
  return screenSize === 'large' ? ENavLayout.RailExpanded : ENavLayout.Rail;
}

/** On each side of an upright picture in a window that lies, as on a phone on its side. 0 where texts don't fit in. */
export function getRoomBesidePicture({width, playerWidth}: Pick<DimensionsInfo, 'width' | 'playerWidth'>) {
  const room = (width - playerWidth) / 2;
  return playerWidth < NARROWEST_PICTURE && room >= LEAST_ROOM_BESIDE ? room : 0;
}

export const getContentScreenSize = (width: number, height: number) =>
  getDimensionsInfo(width, height).contentScreenSize;

export function getDimensionsInfo(width: number, height: number, fontScale = 1): DimensionsInfo {
  const isLargeScreen = width > LARGE_SCREEN_MIN_WIDTH;
  const screenSize = getScreenSize(width);
  const navLayout = getNavLayout({screenSize, height, isRailPlatform: true});
  const railWidth = RAIL_WIDTHS[navLayout];
  return {
    width,
    height,
    effectiveWidth: Math.min(width, LARGE_SCREEN_MIN_WIDTH),
    isLargeScreen,
    isLandscape: width > height,
    screenSize,
    playerWidth: isLargeScreen ? Math.min(height * PLAYER_ASPECT_RATIO, width) : width,
    navLayout,
    railWidth,
    contentWidthWithoutRail: width - railWidth,
    contentScreenSize: getScreenSize(width - railWidth),
    layoutBasis: `${width}x${height}`,
    fontScale,
  };
}
