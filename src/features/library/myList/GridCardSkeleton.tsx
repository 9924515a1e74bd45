import {StyleSheet, View} from 'react-native';

import {verticalScale} from '#/core/scaling/scaling';
import {SkeletonLoader} from '#/ui/effects/SkeletonLoader';
import {useStyles} from '#/ui/styles/useStyles';

export function GridCardSkeleton() {
  const styles = useStyles(createStyles);
  return (
    <View style={styles.card}>
      <SkeletonLoader style={styles.cover} />
      <SkeletonLoader style={styles.name} />
    </View>
  );
}

const createStyles = () =>
  StyleSheet.create({
    card: {gap: verticalScale(8), paddingBottom: verticalScale(38)},
    cover: {width: '100%', aspectRatio: 2 / 3, borderRadius: 4},
    name: {width: '70%', height: verticalScale(12)},
  });
