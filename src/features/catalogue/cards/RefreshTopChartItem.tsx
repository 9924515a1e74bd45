/*
 * Puts a glow and a rank number behind a Home poster. Both are drawn before HomePoster and
 * positioned absolutely, so the poster covers them where they meet and they don't move it. The
 * item's size and the glow's overhang are exported as functions, for use outside the component,
 * and its own styles are built from the same two.
 */
import {type ComponentProps} from 'react';
import {StyleSheet, View} from 'react-native';

import {TopChartGlowRefresh} from '#/assets/pictures/TopChartGlowRefresh';
import {TopChartNumber} from '#/assets/pictures/TopChartNumber';
import {horizontalScale, moderateScale} from '#/core/scaling/scaling';
import {LAST_RANK} from '#/state/home/topChart';
import {EBadgeSurface} from '#/ui/media/badgeRules';
import {useLayoutScale} from '#/ui/styles/useLayoutScale';
import {useStyles} from '#/ui/styles/useStyles';

import {HomePoster} from './HomePoster';
import {getHomePosterSize} from './posterBox';

const REFRESH_TOP_CHART_ITEM_WIDTH = 132;
export const REFRESH_TOP_CHART_GAP = 16;
export const REFRESH_TOP_CHART_LEADING_INSET = 12;
const GLOW_OVERHANG = 19;

/**
 * The height is that of the Home poster. Of the width of 132, the card's left padding of 30.17
 * goes to the number and leaves 101.83 for the poster.
 */
export const getRefreshTopChartItemSize = () => ({
  width: horizontalScale(REFRESH_TOP_CHART_ITEM_WIDTH),
  height: getHomePosterSize().height,
  borderRadius: moderateScale(8),
});

/** The room that the cards' light needs above them. */
export const getRefreshTopChartGlowOverhang = () => GLOW_OVERHANG * horizontalScale(1);

/** A poster with its place in the chart beside it. */
export function RefreshTopChartItem(card: ComponentProps<typeof HomePoster>) {
  const {horizontal} = useLayoutScale();
  const styles = useStyles(createStyles);
  // Index 0 is rank 1. Past LAST_RANK the number is left out, but the padding stays, so posters
  // keep their distance.
  const rank = card.index + 1;
  return (
    <View style={styles.card}>
      <View style={styles.glow}>
        <TopChartGlowRefresh width={149 * horizontal} height={191 * horizontal} />
      </View>
      {rank <= LAST_RANK && (
        <View style={styles.rank}>
          <TopChartNumber rank={rank} width={72 * horizontal} height={86 * horizontal} />
        </View>
      )}
      <HomePoster {...card} badgeSurface={EBadgeSurface.TopChart} />
    </View>
  );
}

/**
 * The glow is moved up by exactly the overhang that getRefreshTopChartGlowOverhang reports; change
 * it there, or the room and the light no longer match.
 */
const createStyles = () =>
  StyleSheet.create({
    card: {...getRefreshTopChartItemSize(), paddingLeft: horizontalScale(30.17)},
    glow: {
      position: 'absolute',
      left: horizontalScale(-0.83),
      top: -getRefreshTopChartGlowOverhang(),
      pointerEvents: 'none',
    },
    rank: {position: 'absolute', left: horizontalScale(-15), top: horizontalScale(9), pointerEvents: 'none'},
  });
