import {useEffect, useState} from 'react';
import {StyleSheet, View} from 'react-native';

import {theme} from '#/core/theme/theme';
import {clock} from '#/platform/clock/clock';
import {useDimensions} from '#/ui/dimensions/DimensionsContext';
import {SkeletonLoader} from '#/ui/effects/SkeletonLoader';

import {type CardSize} from '../cards/cardSizes';

type Props = {size: CardSize; leadingInset: number; isStill: boolean};

/** Mostly the cards are there by then, and the row goes without a light that would cost more than it. */
const SHIMMERS_AFTER_MS = 300;

/** Holds the place of a row's cards. It shimmers only while they may come any moment. */
export function CardRowSkeleton({size, leadingInset, isStill}: Props) {
  const {width, height, gap, borderRadius = 8} = size;
  const count = Math.ceil(useDimensions().width / (width + gap));
  const [isLate, setIsLate] = useState(false);
  useEffect(() => clock.after(SHIMMERS_AFTER_MS, () => setIsLate(true)), []);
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
