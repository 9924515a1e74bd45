import {isMultiWindowHeight, isPhoneDevice} from '#/core/scaling/scaling';
import {orientation} from '#/platform/orientation/orientation';

/** For so long the picture is dimmed before it takes its other format. */
export const FORMAT_SWITCH_DIM_MS = 150;

/** A phone can be turned by the app, unless its window shares the screen with others. */
export const isLandscapeLockAvailable = (width: number, height: number) =>
  orientation.canLock() && isPhoneDevice() && !isMultiWindowHeight(Math.max(width, height));

/** Phones stay upright, tablets turn as they are held. */
export const restoreOrientation = () =>
  void (isPhoneDevice() ? orientation.lock('portrait') : orientation.unlock());
