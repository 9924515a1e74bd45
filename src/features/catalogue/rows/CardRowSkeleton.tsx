import {StyleSheet, View} from 'react-native';

import {theme} from '#/core/theme/theme';
import {useDimensions} from '#/ui/dimensions/DimensionsContext';
import {SkeletonLoader} from '#/ui/effects/SkeletonLoader';
import {useIsLate} from '#/ui/effects/useIsLate';

import {type CardSize} from '../cards/cardSizes';

type Props = {size: CardSize; leadingInset: number; isStill: boolean};

/** Holds the place of a row's cards. It shimmers only while they may come any moment. */
export function CardRowSkeleton({size, leadingInset, isStill}: Props) {
  const {width, height, gap, borderRadius = 8} = size;
  // One wait for the whole row: while a list is scrolled many come and go.
  const isLate = useIsLate();
  const count = Math.ceil(useDimensions().width / (width + gap));
  return (
    <View style={[styles.row, {height, gap, paddingLeft: leadingInset}]}>
      {Array.from({length: count}, (_, index) => (
        <View key={index} style={[styles.card, {width, height, borderRadius}]}>
          {isLate && !isStill && <SkeletonLoader />}
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  row: {flexDirection: 'row', overflow: 'hidden'},
  card: {flexShrink: 0, overflow: 'hidden', backgroundColor: theme.bgSecondary},
});
