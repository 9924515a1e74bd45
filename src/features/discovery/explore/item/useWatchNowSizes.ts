import {horizontalScale, verticalScale} from '#/core/scaling/scaling';
import {useDimensions} from '#/ui/dimensions/DimensionsContext';
import {type DimensionsInfo} from '#/ui/dimensions/DimensionsInfo';
import {useStyles} from '#/ui/styles/useStyles';

/** A column that is narrower can't be read, even where the picture is. */
const NARROWEST_COLUMN = 360;

const getSizes = ({playerWidth, contentWidthWithoutRail: width, isLargeScreen}: DimensionsInfo) => ({
  /** Leaves room for the actions beside it. */
  contentColumnWidth:
    Math.max(Math.min(playerWidth, width), Math.min(width, NARROWEST_COLUMN)) - horizontalScale(70),
  isColumnCentered: isLargeScreen,
  watchNowHeight: verticalScale(36),
  wandWidth: horizontalScale(202),
  wandHeight: verticalScale(100),
  orbitRadiusX: horizontalScale(152),
  orbitRadiusY: verticalScale(54),
});

export const useWatchNowSizes = () => useStyles(getSizes, useDimensions());
