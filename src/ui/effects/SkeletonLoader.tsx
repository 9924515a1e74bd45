import {type StyleProp, StyleSheet, View, type ViewStyle} from 'react-native';
import Animated, {css} from 'react-native-reanimated';

import {PLACEHOLDER_SWEEPS} from '#/ui/motion/motion';
import {useLoopsRun} from '#/ui/motion/useLoopsRun';

import {GradientView} from './GradientView';

const SWEEP = 350;
const COLORS = ['#16161A', '#2C2D36', '#16161A'];

/** Fills its parent while the content is on its way. */
export const SkeletonLoader = ({
  additionalContainerStyle,
}: {
  additionalContainerStyle?: StyleProp<ViewStyle>;
}) => (
  <View style={[styles.box, additionalContainerStyle]}>
    <Animated.View style={[styles.fill, useLoopsRun() && styles.sweep]}>
      <GradientView colors={COLORS} start={{x: 0, y: 0}} end={{x: 1, y: 0}} style={styles.fill} />
    </Animated.View>
  </View>
);

const styles = {
  ...StyleSheet.create({
    box: {...StyleSheet.absoluteFill, backgroundColor: '#16161A', overflow: 'hidden', pointerEvents: 'none'},
    fill: {...StyleSheet.absoluteFill},
  }),
  sweep: {
    // One for all: in a browser each would be a style rule of its own.
    animationName: css.keyframes({
      from: {transform: [{translateX: -SWEEP}]},
      to: {transform: [{translateX: SWEEP}]},
    }),
    animationDuration: 1500,
    animationTimingFunction: 'ease-in-out',
    animationIterationCount: PLACEHOLDER_SWEEPS,
  } as const,
};
