import {PixelRatio} from 'react-native';

import {horizontalScale, moderateScale} from '#/core/scaling/scaling';
import {useStyles} from '#/ui/styles/useStyles';

export const HOME_POSTER_BORDER_COLOR = 'rgba(255, 255, 255, 0.2)';

const DESIGN_WIDTH = 102;
const HEIGHT_TO_WIDTH = 1.5;

/** On whole pixels, so that all posters of a row have sharp edges. */
export function getHomePosterSize() {
  const width = PixelRatio.roundToNearestPixel(horizontalScale(DESIGN_WIDTH));
  return {width, height: PixelRatio.roundToNearestPixel(width * HEIGHT_TO_WIDTH)};
}

const createPosterBox = () => ({...getHomePosterSize(), borderRadius: moderateScale(8)});

export const useHomePosterBox = () => useStyles(createPosterBox);
