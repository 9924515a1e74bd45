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
/** Home's header lies over the hero: a low window must leave room below it, which is most of the window. */
const WIDE_MIN_HEIGHT = 340;
const ROOM_BELOW = 35;

function createHeroLayout(
  {contentWidthWithoutRail: width, height: windowHeight}: DimensionsInfo,
  isSquare: boolean,
): HeroLayout {
  if (width > windowHeight) {
    const height = Math.max(Math.min(WIDE_MIN_HEIGHT, windowHeight - ROOM_BELOW), windowHeight * WIDE_SHARE);
    return {width, height, isWide: true, pictureWidth: Math.min(height * 1.2, width * 0.62)};
  }
  const tall = windowHeight * TALL_SHARE;
  return {width, height: isSquare ? Math.min(width, tall) : tall, isWide: false, pictureWidth: width};
}

export const useHeroLayout = (isSquare: boolean) => useStyles(createHeroLayout, useDimensions(), isSquare);
