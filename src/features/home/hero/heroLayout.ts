import {PixelRatio} from 'react-native';

import {verticalScale} from '#/core/scaling/scaling';
import {useDimensions} from '#/ui/dimensions/DimensionsContext';
import {type DimensionsInfo} from '#/ui/dimensions/DimensionsInfo';
import {useStyles} from '#/ui/styles/useStyles';

export type HeroLayout = {
  width: number;
  height: number;
  /** The picture stands beside the texts, not behind them. */
  isWide: boolean;
  pictureWidth: number;
};

const TALL_SHARE = 267 / 406;
const WIDE_SHARE = 2 / 3;
/** Home's header lies over the hero: a low window must leave room below it. */
const WIDE_MIN_HEIGHT = 340;

/** Of the device: where the hero ended within one, a line of its picture would show. */
const toWholePixels = (size: number) => PixelRatio.roundToNearestPixel(size);

function createHeroLayout(
  {contentWidthWithoutRail: width, height: windowHeight}: DimensionsInfo,
  isSquare: boolean,
): HeroLayout {
  if (width > windowHeight) {
    const height = toWholePixels(Math.max(verticalScale(WIDE_MIN_HEIGHT), windowHeight * WIDE_SHARE));
    return {width, height, isWide: true, pictureWidth: Math.min(height * 1.2, width * 0.62)};
  }
  const tall = toWholePixels(windowHeight * TALL_SHARE);
  return {width, height: isSquare ? Math.min(width, tall) : tall, isWide: false, pictureWidth: width};
}

export const useHeroLayout = (isSquare: boolean) => useStyles(createHeroLayout, useDimensions(), isSquare);
