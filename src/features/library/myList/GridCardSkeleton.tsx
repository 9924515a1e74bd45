import {StyleSheet, View} from 'react-native';

import {verticalScale} from '#/core/scaling/scaling';
import {ShimmerBox} from '#/ui/lists/ShimmerBox';
import {useStyles} from '#/ui/styles/useStyles';

export function GridCardSkeleton() {
  const styles = useStyles(createStyles);
  return (
    <View style={styles.card}>
      <ShimmerBox style={styles.cover} />
      <ShimmerBox style={styles.name} />
    </View>
  );
}

const createStyles = () =>
  StyleSheet.create({
    card: {gap: verticalScale(8), paddingBottom: verticalScale(38)},
    cover: {width: '100%', aspectRatio: 2 / 3, borderRadius: 4},
    name: {width: '70%', height: verticalScale(12)},
  });
