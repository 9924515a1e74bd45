import {horizontalScale} from '#/core/scaling/scaling';
import {type DimensionsInfo} from '#/ui/dimensions/DimensionsInfo';

/** In points: below it, the controls take the window's whole width. */
const NARROWEST_PICTURE = 320;
/** In design units: the column of actions beside the picture. */
const ACTIONS_WIDTH = 64;

/**
 * Where the controls stand, as distances from the window's sides: over the picture, and the actions beside it where
 * there is room.
 */
export function getControlsFrame({width, playerWidth}: Pick<DimensionsInfo, 'width' | 'playerWidth'>) {
  const side = playerWidth < NARROWEST_PICTURE ? 0 : Math.max(0, (width - playerWidth) / 2);
  const actionsWidth = horizontalScale(ACTIONS_WIDTH);
  const actionsRight = side > 1.5 * actionsWidth ? side - actionsWidth : side;
  return {side, actionsRight, besideActions: actionsRight + actionsWidth};
}
