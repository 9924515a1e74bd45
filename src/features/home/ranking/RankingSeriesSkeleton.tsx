import {StyleSheet, View} from 'react-native';

import {horizontalScale, verticalScale} from '#/core/scaling/scaling';
import {useStyles} from '#/ui/styles/useStyles';

import {ShimmerBox} from '../frame/ShimmerBox';

const ROWS = 4;

/** The ranked cards' shapes. */
export function RankingSeriesSkeleton({numColumns}: {numColumns: number}) {
  const styles = useStyles(createStyles, numColumns);
  return (
    <View style={styles.grid}>
      {Array.from({length: ROWS * numColumns}, (_, index) => (
        <View key={index} style={styles.card}>
          <ShimmerBox style={styles.poster} />
          <View style={styles.texts}>
            <ShimmerBox style={[styles.bar, {height: verticalScale(12)}]} />
            <ShimmerBox style={[styles.bar, {height: verticalScale(48)}]} />
            <ShimmerBox style={[styles.bar, {height: verticalScale(14)}]} />
          </View>
        </View>
      ))}
    </View>
  );
}

const createStyles = (numColumns: number) =>
  StyleSheet.create({
    grid: {flexDirection: 'row', flexWrap: 'wrap'},
    card: {
      flexDirection: 'row',
      gap: horizontalScale(6),
      width: `${100 / numColumns}%`,
      marginBottom: verticalScale(16),
      paddingRight: horizontalScale(6),
    },
    poster: {width: horizontalScale(71), height: verticalScale(105)},
    texts: {flex: 1, justifyContent: 'space-between', paddingVertical: verticalScale(4)},
    bar: {borderRadius: 4},
  });
