import {StyleSheet, View} from 'react-native';
import Animated from 'react-native-reanimated';
import {Path, Svg} from 'react-native-svg';

import {theme} from '#/core/theme/theme';
import {easeInOutQuad} from '#/ui/motion/easings';

/** A hand that pushes a page up, again and again. */
export const SwipeUpAnimation = ({size}: {size: number}) => (
  <View style={[styles.box, {width: size, height: size}]}>
    <Animated.View style={createPush(size)}>
      <Svg width={0.32 * size} height={0.4 * size} viewBox="0 -3 60 75">
        <Path
          d="M25 6a6.5 6.5 0 0 1 13 0v26l12.4 3.2A9 9 0 0 1 57 45.6L53.6 62A10 10 0 0 1 43.8 70H29a12 12 0 0 1-9.4-4.5L5.3 47.4a5.6 5.6 0 0 1 8-7.8L25 49.5z"
          fill={theme.iconOnColor}
          stroke={theme.bgAccentSecondary}
          strokeWidth={2}
          strokeLinejoin="round"
        />
      </Svg>
    </Animated.View>
  </View>
);

const createPush = (size: number) => ({
  animationName: {
    '0%': {opacity: 0, transform: [{translateY: 0.02 * size}]},
    '15%': {opacity: 1, transform: [{translateY: 0.02 * size}]},
    '60%': {opacity: 1, transform: [{translateY: -0.3 * size}]},
    '80%': {opacity: 0, transform: [{translateY: -0.32 * size}]},
    '100%': {opacity: 0, transform: [{translateY: 0.02 * size}]},
  },
  animationDuration: 1_900,
  animationIterationCount: 'infinite' as const,
  animationTimingFunction: easeInOutQuad,
});

const styles = StyleSheet.create({
  box: {alignItems: 'center', justifyContent: 'center'},
});
