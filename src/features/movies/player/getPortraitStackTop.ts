import {type EdgeInsets} from 'react-native-safe-area-context';

import {verticalScale} from '#/core/scaling/scaling';

/** In design units, like all that follows. */
export const FULL_SCREEN_BUTTON_HEIGHT = 42;
export const VIDEO_STACK_GAP = 24;
export const BOTTOM_PADDING = 12;
export const PORTRAIT_TITLE_GAP = 8;
export const PORTRAIT_RAIL_GAP = 26;
export const RAIL_ITEM_GAP = 6;
const ACTION_HEIGHT = 49;
const ACTIONS = 3;
const TITLES_HEIGHT = 38;
const BOTTOM_ROW_HEIGHT = 24;
const RAIL_MIN_GAP = 10;
/** Of the window's height. */
const CENTRE = 0.45;

type Window = {windowWidth: number; windowHeight: number; insets: EdgeInsets; hasFullScreenButton: boolean};

/** Where an upright window's picture begins. In a low one it makes room for the actions below it. */
export function getPortraitStackTop({windowWidth, windowHeight, insets, hasFullScreenButton}: Window) {
  const button = hasFullScreenButton ? verticalScale(VIDEO_STACK_GAP + FULL_SCREEN_BUTTON_HEIGHT) : 0;
  const height = (windowWidth * 9) / 16 + button;
  const controls =
    BOTTOM_PADDING +
    BOTTOM_ROW_HEIGHT +
    PORTRAIT_TITLE_GAP +
    TITLES_HEIGHT +
    PORTRAIT_RAIL_GAP +
    ACTIONS * ACTION_HEIGHT +
    (ACTIONS - 1) * RAIL_ITEM_GAP;
  const railTop = windowHeight - insets.bottom - verticalScale(controls);
  return Math.min(windowHeight * CENTRE - height / 2, railTop - verticalScale(RAIL_MIN_GAP) - height);
}
