import {horizontalScale, verticalScale} from '#/core/scaling/scaling';
import {getControlsFrame} from '#/features/player/controls/getControlsFrame';
import {useDimensions} from '#/ui/dimensions/DimensionsContext';
import {type DimensionsInfo, getRoomBesidePicture} from '#/ui/dimensions/DimensionsInfo';
import {useStyles} from '#/ui/styles/useStyles';

/** A column that is narrower can't be read, even where the picture is. */
const NARROWEST_COLUMN = 360;

function getSizes(dimensions: DimensionsInfo) {
  const {playerWidth, contentWidthWithoutRail: width, isLargeScreen} = dimensions;
  const {side, actionsRight} = getControlsFrame({...dimensions, width});
  const pictureWidth = Math.max(Math.min(playerWidth, width), Math.min(width, NARROWEST_COLUMN));
  const actionsWidth = horizontalScale(70);
  const roomBeside = getRoomBesidePicture({width, playerWidth});
  const hasActionsBeside = actionsRight < side || (width - pictureWidth) / 2 > actionsWidth;
  return {
    contentColumnWidth: roomBeside || (hasActionsBeside ? pictureWidth : pictureWidth - actionsWidth),
    isColumnBeside: roomBeside > 0,
    /** Kept free at the right, where the actions stand over the picture. */
    freeWidth: hasActionsBeside ? 0 : horizontalScale(38),
    isColumnCentered: isLargeScreen && !roomBeside,
    watchNowHeight: verticalScale(36),
    wandWidth: horizontalScale(202),
    wandHeight: verticalScale(100),
    orbitRadiusX: horizontalScale(152),
    orbitRadiusY: verticalScale(54),
  };
}

export const useWatchNowSizes = () => useStyles(getSizes, useDimensions());
