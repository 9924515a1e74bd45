import {type StyleProp, StyleSheet, View, type ViewStyle} from 'react-native';
import Animated, {css} from 'react-native-reanimated';

import {PLACEHOLDER_SWEEPS} from '#/ui/motion/motion';
import {useLoopsRun} from '#/ui/motion/useLoopsRun';

import {getGradientBackgroundStyle} from './gradientBackgroundStyle';
import {useIsLate} from './useIsLate';

type Props = {
  /** Of a box with a place of its own. Without it the placeholder fills its parent, in a card's colours. */
  style?: StyleProp<ViewStyle>;
  additionalContainerStyle?: StyleProp<ViewStyle>;
};

const SWEEP = 350;

/** Stands in for a picture or a text that is on its way. It shimmers when that takes a while. */
export function SkeletonLoader({style, additionalContainerStyle}: Props) {
  const isLate = useIsLate();
  const isMoving = useLoopsRun() && isLate;
  return (
    <View style={[styles.box, style ? styles.ownPlace : styles.filling, style, additionalContainerStyle]}>
      {isMoving && <Animated.View style={[styles.band, style ? styles.light : styles.cardLight, SWEEPS]} />}
    </View>
  );
}

const SWEEPS = {
  // One for all: in a browser each would be a style rule of its own.
  animationName: css.keyframes({
    from: {transform: [{translateX: -SWEEP}]},
    to: {transform: [{translateX: SWEEP}]},
  }),
  animationDuration: 1500,
  animationTimingFunction: 'ease-in-out',
  animationIterationCount: PLACEHOLDER_SWEEPS,
  animationFillMode: 'both',
} as const;

const lightFrom = (edge: string, middle: string) =>
  getGradientBackgroundStyle(`linear-gradient(90deg, ${edge}, ${middle}, ${edge})`);

const styles = StyleSheet.create({
  box: {overflow: 'hidden'},
  ownPlace: {borderRadius: 8, backgroundColor: '#2A2A2A'},
  filling: {...StyleSheet.absoluteFill, backgroundColor: '#16161A', pointerEvents: 'none'},
  band: StyleSheet.absoluteFill,
  light: lightFrom('transparent', 'rgba(255, 255, 255, 0.2)'),
  cardLight: lightFrom('#16161A', '#2C2D36'),
});
