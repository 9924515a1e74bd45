import {StyleSheet, View} from 'react-native';

import {horizontalScale, verticalScale} from '#/core/scaling/scaling';
import {SkeletonLoader} from '#/ui/effects/SkeletonLoader';
import {useStyles} from '#/ui/styles/useStyles';

const ROWS = [0, 1, 2, 3, 4, 5];

export function CategoriesSeriesSkeleton() {
  const styles = useStyles(createStyles);
  return ROWS.map(row => (
    <View key={row} style={styles.row}>
      <SkeletonLoader style={styles.poster} />
      <View style={styles.texts}>
        <SkeletonLoader style={styles.title} />
        <SkeletonLoader style={styles.line} />
        <SkeletonLoader style={styles.line} />
      </View>
    </View>
  ));
}

const createStyles = () =>
  StyleSheet.create({
    row: {flexDirection: 'row', gap: horizontalScale(12), marginVertical: verticalScale(8)},
    poster: {width: verticalScale(84), height: verticalScale(126), borderRadius: 4},
    texts: {flex: 1, gap: verticalScale(10), paddingTop: verticalScale(16)},
    title: {width: '60%', height: verticalScale(20), borderRadius: 4},
    line: {height: verticalScale(14), borderRadius: 4},
  });
