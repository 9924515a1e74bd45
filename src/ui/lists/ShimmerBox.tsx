import {useEffect, useState} from 'react';
import {type StyleProp, StyleSheet, View, type ViewStyle} from 'react-native';
import Animated, {css} from 'react-native-reanimated';

import {clock} from '#/platform/clock/clock';
import {getGradientBackgroundStyle} from '#/ui/effects/gradientBackgroundStyle';
import {easeIn, easeOut} from '#/ui/motion/easings';
import {PLACEHOLDER_SWEEPS} from '#/ui/motion/motion';
import {useLoopsRun} from '#/ui/motion/useLoopsRun';

const STILL_MS = 300;
const WAY = 450;

/** Stands in for a picture or a text that is on its way. It shimmers when that takes a while: mostly it is there first. */
export function ShimmerBox({style}: {style?: StyleProp<ViewStyle>}) {
  const [isLate, setIsLate] = useState(false);
  useEffect(() => clock.after(STILL_MS, () => setIsLate(true)), []);
  const isMoving = useLoopsRun() && isLate;
  return (
    <View style={[styles.box, style]}>{isMoving && <Animated.View style={[styles.band, SWEEPS]} />}</View>
  );
}

const at = (offset: number) => ({transform: [{translateX: offset}]});
const SWEEPS = {
  // One for all: in a browser each would be a style rule of its own.
  animationName: css.keyframes({
    '0%': {...at(-WAY), animationTimingFunction: easeIn},
    '50%': {...at(0), animationTimingFunction: easeOut},
    '100%': at(WAY),
  }),
  animationDuration: 1500,
  animationIterationCount: PLACEHOLDER_SWEEPS,
  animationFillMode: 'both',
} as const;

const styles = StyleSheet.create({
  box: {borderRadius: 8, backgroundColor: '#2A2A2A', overflow: 'hidden'},
  band: {
    ...StyleSheet.absoluteFill,
    ...getGradientBackgroundStyle(
      'linear-gradient(90deg, transparent, rgba(255, 255, 255, 0.2), transparent)',
    ),
  },
});
