import {StyleSheet, View} from 'react-native';
import Animated, {
  Extrapolation,
  interpolate,
  type SharedValue,
  useAnimatedStyle,
} from 'react-native-reanimated';

import {theme} from '#/core/theme/theme';
import {useDimensions} from '#/ui/dimensions/DimensionsContext';

const DOT_SHARE = 0.02;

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
    opacity: interpolate(animValue.value, [index - 1, index, index + 1], [0, 1, 0], Extrapolation.CLAMP),
  }));
  return (
    <View style={[styles.circle, box]}>
      <Animated.View style={[styles.lit, box, litStyle]} />
    </View>
  );
}

const styles = StyleSheet.create({
  circle: {marginHorizontal: 4, backgroundColor: theme.iconDisable},
  lit: {backgroundColor: theme.iconPrimary},
});
