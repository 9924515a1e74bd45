/*
 * Draws one placeholder card: a poster on the left and three bars beside it in the space that is
 * left.
 */
import {StyleSheet, View} from 'react-native';

import {horizontalScale, verticalScale} from '#/core/scaling/scaling';
import {SkeletonLoader} from '#/ui/effects/SkeletonLoader';
import {useStyles} from '#/ui/styles/useStyles';

/** A ranked card that is on its way. */
export function RankingSeriesSkeleton() {
  const styles = useStyles(createStyles);
  return (
    <View style={styles.card}>
      <SkeletonLoader style={styles.poster} />
      <View style={styles.texts}>
        <SkeletonLoader style={[styles.bar, {height: verticalScale(12)}]} />
        <SkeletonLoader style={[styles.bar, {height: verticalScale(48)}]} />
        <SkeletonLoader style={[styles.bar, {height: verticalScale(14)}]} />
      </View>
    </View>
  );
}

/**
 * The poster's height uses the horizontal scale too, which keeps its ratio at 106.5 / 71 = 1.5.
 * Unscaled, the texts column has 106.5 - 8 = 98.5 for bars of 12 + 48 + 14 = 74, and space-between
 * splits the remaining 24.5 into two gaps.
 */
const createStyles = () =>
  StyleSheet.create({
    card: {flexDirection: 'row', gap: horizontalScale(8), marginBottom: verticalScale(16)},
    poster: {width: horizontalScale(71), height: horizontalScale(106.5)},
    texts: {flex: 1, justifyContent: 'space-between', paddingVertical: verticalScale(4)},
    bar: {borderRadius: 4},
  });
