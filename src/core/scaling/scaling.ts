import {deviceWindow} from '#/platform/window/deviceWindow';

import {
  CONTENT_MAX_WIDTH,
  DESIGN_HEIGHT,
  DESIGN_WIDTH,
  LARGE_SCREEN_MIN_WIDTH,
  SHEET_MAX_WIDTH,
} from './layoutConstants';

// Sizes are written for the design frame and scaled when they are read. Read them in a style factory of
// `useStyles`: the React compiler takes a call without changing arguments for a constant, so a size that is
// read in a component's body keeps the first window's value.

type Size = {width: number; height: number};

const MAX_COUNTED_HEIGHT = 1000;
const MULTI_WINDOW_RATIO = 0.8;
/** Texts follow the viewer's text size this far. Larger ones outgrow covers, controls and sheets. */
const MAX_FONT_SCALE = 1.3;

export let deviceWidth: number;
export let deviceHeight: number;
export let screenHeight: number;
export let DEFAULT_TAB_BAR_HEIGHT: number;
export let TAB_BAR_HEIGHT_WITH_MY_LIST_TAB: number;
export let deviceHeightWithoutTabBar: number;

let widthBasis: number;
let heightBasis: number;
let fontScale = 1;

export const horizontalScale = (size: number) => (widthBasis / DESIGN_WIDTH) * size;

export const verticalScale = (size: number) => (heightBasis / DESIGN_HEIGHT) * size;

/** Moves a size part of the way towards its horizontal scaling. */
export const moderateScale = (size: number, factor = 0.5) => size + (horizontalScale(size) - size) * factor;

/** What texts measure, in layout points, at the viewer's text size. */
export const withFontScale = (points: number, maxFontScale = MAX_FONT_SCALE) =>
  points * Math.min(fontScale, maxFontScale);

/** For texts, and for all that has to have room for them. */
export const fontSize = (size: number, maxFontScale?: number) =>
  withFontScale(moderateScale(size), maxFontScale);

export const getSheetWidth = (width: number) => Math.min(width, SHEET_MAX_WIDTH);

/** The side padding that centres a content column. */
export const getContentSidePadding = (width: number, minimum = horizontalScale(16)) =>
  Math.max(minimum, (width - CONTENT_MAX_WIDTH) / 2);

/** A window this much lower than the screen shares it with other apps. */
export const isMultiWindowHeight = (height: number) => height < MULTI_WINDOW_RATIO * screenHeight;

export function isPhoneDevice() {
  const {width, height} = deviceWindow.screen();
  return Math.min(width, height) < LARGE_SCREEN_MIN_WIDTH;
}

/** Called by the dimensions provider before its children render. */
export function updateDimensions(width: number, height: number, viewerFontScale = 1) {
  fontScale = viewerFontScale;
  const screen = deviceWindow.screen();
  if (isPhoneDevice()) {
    // A phone scales alike in both orientations.
    const portrait = {width: Math.min(width, height), height: Math.max(width, height)};
    measure({width, height}, portrait, Math.max(screen.width, screen.height));
  } else measure({width, height}, {width, height}, screen.height);
}

function measure(window: Size, basis: Size, wholeHeight: number) {
  deviceWidth = window.width;
  deviceHeight = window.height;
  screenHeight = wholeHeight;
  widthBasis = Math.min(basis.width, LARGE_SCREEN_MIN_WIDTH);
  heightBasis = Math.min(isMultiWindowHeight(basis.height) ? screenHeight : basis.height, MAX_COUNTED_HEIGHT);
  DEFAULT_TAB_BAR_HEIGHT = verticalScale(55);
  TAB_BAR_HEIGHT_WITH_MY_LIST_TAB = verticalScale(44);
  deviceHeightWithoutTabBar = deviceHeight - DEFAULT_TAB_BAR_HEIGHT;
}

const firstWindow = deviceWindow.window();
measure(firstWindow, firstWindow, deviceWindow.screen().height);
