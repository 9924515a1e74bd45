import {StyleSheet, View} from 'react-native';
import Animated, {
  Extrapolation,
  interpolate,
  type SharedValue,
  useAnimatedStyle,
} from 'react-native-reanimated';

import {verticalScale} from '#/core/scaling/scaling';
import {theme} from '#/core/theme/theme';
import {useDimensions} from '#/ui/dimensions/DimensionsContext';
import {useStyles} from '#/ui/styles/useStyles';

const {CLAMP} = Extrapolation;
const DOT_SHARE = 0.02;
const PILL_WIDTH = 16;

type Props = {
  index: number;
  /** The carousel's position, in items. */
  animValue: SharedValue<number>;
};

/** One of the dots below a carousel. It is lit as its item comes to the middle. */
export function PaginationItem({index, animValue}: Props) {
  const size = useDimensions().effectiveWidth * DOT_SHARE;
  const box = {width: size, height: size, borderRadius: size};
  const litStyle = useAnimatedStyle(() => ({
    opacity: interpolate(animValue.value, [index - 1, index, index + 1], [0, 1, 0], CLAMP),
  }));
  return (
    <View style={[styles.circle, box]}>
      <Animated.View style={[styles.lit, box, litStyle]} />
    </View>
  );
}

type PillProps = Props & {
  length: number;
  /** Of the active item, from 0 to 1. */
  progress: SharedValue<number>;
};

/** The square hero's: the farther from the active one, the smaller. */
export function PaginationPill({index, length, animValue, progress}: PillProps) {
  const height = useStyles(getPillHeight);
  const trackStyle = useAnimatedStyle(() => {
    const distance = distanceTo(animValue.value, index, length);
    return {
      width: interpolate(distance, [0, 0.5, 2, 2.5, 4, 4.5], [PILL_WIDTH, 8, 8, 6, 6, 4], CLAMP),
      height: interpolate(distance, [0, 2, 2.5, 4, 4.5], [height, height, 6, 6, 4], CLAMP),
    };
  });
  const fillStyle = useAnimatedStyle(() => {
    const scaleX = interpolate(progress.value, [0, 1], [0.5, 1]);
    return {
      opacity: interpolate(distanceTo(animValue.value, index, length), [0, 0.5], [1, 0], CLAMP),
      // Grows from its left end.
      transform: [{translateX: (PILL_WIDTH * (scaleX - 1)) / 2}, {scaleX}],
    };
  });
  return (
    <Animated.View style={[styles.pill, trackStyle]}>
      <Animated.View style={[styles.fill, {height}, fillStyle]} />
    </Animated.View>
  );
}

const getPillHeight = () => verticalScale(8);

function distanceTo(position: number, index: number, length: number) {
  'worklet';
  const distance = Math.abs(position - index);
  return Math.min(distance, length - distance);
}

const styles = StyleSheet.create({
  circle: {marginHorizontal: 4, backgroundColor: theme.iconDisable},
  lit: {backgroundColor: theme.iconPrimary},
  pill: {
    marginHorizontal: 3,
    borderRadius: PILL_WIDTH,
    backgroundColor: theme.textWhite40,
    overflow: 'hidden',
  },
  fill: {width: PILL_WIDTH, borderRadius: PILL_WIDTH, backgroundColor: theme.textOnColor},
});
