import {type ColorValue, StyleSheet} from 'react-native';
import Animated, {css, useReducedMotion} from 'react-native-reanimated';

import {EText} from '#/core/constants/enumerations/EText';
import {easeInOutQuad} from '#/ui/motion/easings';
import {CustomText} from '#/ui/text/CustomText';

import {ROLL} from './useRollingNames';

type Props = {
  text: string;
  /** The first one stands in its place from the start. */
  way: 'stands' | 'comes' | 'goes';
  color: ColorValue;
};

/** Comes down from above, and leaves downwards as the next one comes. */
export function RollingName({text, way, color}: Props) {
  const jumps = useReducedMotion();
  return (
    <Animated.View style={[styles.name, way === 'goes' && styles.gone, !jumps && rolls[way]]}>
      <CustomText text={text} type={EText.SubHeadRegular} color={color} numberOfLines={1} />
    </Animated.View>
  );
}

const roll = {animationDuration: ROLL, animationTimingFunction: easeInOutQuad} as const;
const rolls = {
  stands: undefined,
  comes: {
    ...roll,
    animationName: css.keyframes({
      from: {opacity: 0, transform: [{translateY: '-90%'}]},
      to: {opacity: 1, transform: [{translateY: '0%'}]},
    }),
  },
  goes: {
    ...roll,
    animationName: css.keyframes({
      from: {opacity: 1, transform: [{translateY: '0%'}]},
      // Before the next one is quite there.
      '67%': {opacity: 0},
      to: {opacity: 0, transform: [{translateY: '90%'}]},
    }),
  },
};

const styles = StyleSheet.create({
  name: {...StyleSheet.absoluteFill, right: 8, justifyContent: 'center'},
  gone: {opacity: 0},
});
