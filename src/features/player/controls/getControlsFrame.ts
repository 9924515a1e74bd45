import {fontSize, horizontalScale} from '#/core/scaling/scaling';
import {type DimensionsInfo, getRoomBesidePicture, NARROWEST_PICTURE} from '#/ui/dimensions/DimensionsInfo';

/** In design units: the column of actions beside the picture. */
const ACTIONS_WIDTH = 64;
/** Of their longest label, at the viewer's text size. */
const LABEL_WIDTH = 60;
/** In points: the seek bar with the space below it, but for the safe area's. */
export const SEEK_BAR_ROOM = 40;

/**
 * Where the controls stand, as distances from the window's sides: over the picture, and the actions beside it where
 * there is room. Over a narrow picture they take the window's whole width.
 */
export function getControlsFrame({width, playerWidth}: Pick<DimensionsInfo, 'width' | 'playerWidth'>) {
  const side = playerWidth < NARROWEST_PICTURE ? 0 : Math.max(0, (width - playerWidth) / 2);
  const actionsWidth = Math.max(horizontalScale(ACTIONS_WIDTH), fontSize(LABEL_WIDTH));
  const actionsRight = side > 1.5 * actionsWidth ? side - actionsWidth : side;
  return {
    side,
    actionsRight,
    besideActions: actionsRight + actionsWidth,
    /** Where there is any, only the seek bar lies over the picture. */
    roomBeside: getRoomBesidePicture({width, playerWidth}),
  };
}
