/*
 * Draws a chart card whose rank number looks out from behind its cover. Sizes go down in steps
 * from the window's width: the item, the pressable block in it, then the cover in the block. Glow
 * and number come before the cover in the tree, so the cover lies over them. The light chart has
 * no glow and places its number from the bottom instead of the top.
 */
import {StyleSheet, View} from 'react-native';

import {TopChartGlowRefresh} from '#/assets/pictures/TopChartGlowRefresh';
import {TopChartNumber} from '#/assets/pictures/TopChartNumber';
import {horizontalScale, moderateScale, verticalScale} from '#/core/scaling/scaling';
import {LAST_RANK} from '#/state/home/topChart';
import {useDimensions} from '#/ui/dimensions/DimensionsContext';
import {EBadgeSurface} from '#/ui/media/badgeRules';
import {useLayoutScale} from '#/ui/styles/useLayoutScale';
import {useStyles} from '#/ui/styles/useStyles';

import {type SeriesCardProps} from './SeriesCardProps';
import {SeriesCover} from './SeriesCover';
import {SeriesPressable} from './SeriesPressable';

const CARD_SHARE = 0.39;
const HEIGHT_TO_WIDTH = 1.25;
const GAP = 14;

const getTopChartItemWidth = (windowWidth: number) => windowWidth * CARD_SHARE;
/**
 * The gap is taken off the width, so an item and its gap together make up 39% of the window. At a
 * width of 400 that is 156, and the height is 156 * 1.25 = 195.
 */
export const getTopChartItemSize = (windowWidth: number) => ({
  width: getTopChartItemWidth(windowWidth) - horizontalScale(GAP),
  height: getTopChartItemWidth(windowWidth) * HEIGHT_TO_WIDTH,
  gap: horizontalScale(GAP),
  borderRadius: moderateScale(16),
});

type Props = SeriesCardProps & {
  /** The second kind of chart has light numbers. */
  lightChartType?: boolean;
  /** A fine line around the cover. */
  isFramed?: boolean;
};

/** The classic look's poster with its place in the chart behind it. */
export function SeriesBlockTopChart({lightChartType: isLight = false, isFramed, ...card}: Props) {
  const {horizontal} = useLayoutScale();
  // A list that lays out these cards by getTopChartItemSize has to pass the same effectiveWidth,
  // or its places and the drawn cards differ.
  const styles = useStyles(createStyles, useDimensions().effectiveWidth, isLight);
  const rank = card.index + 1;
  return (
    <View style={styles.card}>
      <SeriesPressable {...card} borderRadius={styles.cover.borderRadius} style={styles.block}>
        {!isLight && (
          <View style={styles.glow}>
            <TopChartGlowRefresh width={styles.glow.width} height={styles.glow.height} />
          </View>
        )}
        {rank <= LAST_RANK && (
          <View style={styles.rank}>
            <TopChartNumber rank={rank} width={72 * horizontal} height={86 * horizontal} isLight={isLight} />
          </View>
        )}
        <SeriesCover
          {...styles.cover}
          item={card.item}
          badgeSurface={EBadgeSurface.TopChart}
          isFramed={isFramed}
        />
      </SeriesPressable>
    </View>
  );
}

function createStyles(windowWidth: number, isLight: boolean) {
  const {width, height, borderRadius} = getTopChartItemSize(windowWidth);
  // From the 156 of a window 400 wide, the block gets 134.16 by 195 and the cover nine tenths of
  // that, about 120.7 by 175.5. The glow is 1.2 times the block and begins a tenth outside it, so
  // it reaches equally far on all four sides. The number's negative left puts it outside the block
  // too, so nothing here may clip.
  const block = {width: getTopChartItemWidth(windowWidth) * 0.86, height};
  return StyleSheet.create({
    card: {width, flexDirection: 'row', justifyContent: 'flex-end'},
    block: {...block, alignItems: 'center'},
    glow: {
      position: 'absolute',
      top: block.height * -0.1,
      left: block.width * -0.1,
      width: block.width * 1.2,
      height: block.height * 1.2,
      pointerEvents: 'none',
    },
    rank: {
      position: 'absolute',
      left: horizontalScale(-39),
      minWidth: horizontalScale(72),
      pointerEvents: 'none',
      ...(isLight ? {bottom: 10} : {top: verticalScale(22)}),
    },
    cover: {width: block.width * 0.9, height: block.height * 0.9, borderRadius},
  });
}
