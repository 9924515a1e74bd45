import {StyleSheet, View} from 'react-native';

import {horizontalScale, verticalScale} from '#/core/scaling/scaling';
import {SkeletonLoader} from '#/ui/effects/SkeletonLoader';
import {useStyles} from '#/ui/styles/useStyles';

import {getDeckCardSize} from './deck';

/** The deck's outline. */
export function YourWeeklyTopCarouselSkeleton() {
  const {deck, outer, inner, card, line} = useStyles(createStyles);
  return (
    <View style={fixed.centre}>
      <View style={deck}>
        {[outer, inner, card, inner, outer].map((style, index) => (
          <SkeletonLoader key={index} style={style} />
        ))}
      </View>
      <SkeletonLoader style={line} />
    </View>
  );
}

const fixed = StyleSheet.create({centre: {alignItems: 'center'}});

const createStyles = () => {
  const {width, height} = getDeckCardSize();
  return StyleSheet.create({
    deck: {flexDirection: 'row', alignItems: 'center', height},
    outer: {width: horizontalScale(28), height: height * 0.74},
    inner: {width: horizontalScale(44), height: height * 0.88},
    card: {width, height, borderRadius: 6},
    line: {width: horizontalScale(124), height: verticalScale(14), marginTop: verticalScale(11)},
  });
};
