import {horizontalScale, moderateScale, verticalScale} from '#/core/scaling/scaling';
import {type DimensionsInfo} from '#/ui/dimensions/DimensionsInfo';

const POSTER_SHARE = 0.6;
/** A low window's posters would otherwise lie on their side. */
const POSTER_WIDTH_TO_HEIGHT = 0.7;
const OVERLAP = 0.14;
const LEAST_TOP = 25;

export type BannerLayout = ReturnType<typeof createBannerLayout>;

export function createBannerLayout(
  {contentWidthWithoutRail: width, height}: DimensionsInfo,
  paddingTop: number,
) {
  const posterHeight = height * POSTER_SHARE;
  const posterWidth = Math.min(horizontalScale(340), posterHeight * POSTER_WIDTH_TO_HEIGHT);
  return {
    width,
    top: (paddingTop >= LEAST_TOP ? paddingTop : verticalScale(30)) + verticalScale(35),
    poster: {width: posterWidth, height: posterHeight, borderRadius: moderateScale(20)},
    slide: posterWidth + horizontalScale(10),
    parallax: {
      parallaxScrollingScale: 0.92,
      parallaxScrollingOffset: posterWidth * OVERLAP,
      parallaxAdjacentItemScale: width > 650 ? 0.85 : 0.81,
    },
    dots: verticalScale(36),
  };
}
