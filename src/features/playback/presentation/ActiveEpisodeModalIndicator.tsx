import {StyleSheet, View} from 'react-native';
import Animated from 'react-native-reanimated';

import {GradientView} from '#/ui/effects/GradientView';
import {useLoopsRun} from '#/ui/motion/useLoopsRun';
import {radii} from '#/ui/styles/spacing';

const LINE_MAX_HEIGHT = 24;
/** Where each bar starts and where it turns round. */
const BARS = [
  [16, 10],
  [12, 20],
  [16, 14],
  [24, 8],
  [16, 24],
] as const;
const GLOW = [
  'rgba(255, 0, 200, 0.35)',
  'rgba(234, 0, 255, 0.2)',
  'rgba(40, 0, 140, 0.3)',
  'rgba(40, 0, 140, 0.35)',
];

/** The equaliser on the tile of the episode that plays. */
export function ActiveEpisodeModalIndicator({size}: {size: number}) {
  const isMoving = useLoopsRun();
  return (
    <View style={[styles.box, {width: size, height: size}]}>
      <Animated.View style={[styles.glow, isMoving && {...swing, animationName: fading}]}>
        <GradientView colors={GLOW} style={styles.gradient} />
      </Animated.View>
      {BARS.map(([from, to], index) => (
        <Animated.View
          key={index}
          style={[
            styles.bar,
            {transform: [{scaleY: from / LINE_MAX_HEIGHT}]},
            isMoving && {...swing, animationName: stretch(from, to)},
          ]}
        />
      ))}
    </View>
  );
}

const swing = {
  animationDuration: 900,
  animationTimingFunction: 'linear',
  animationIterationCount: 'infinite',
  animationDirection: 'alternate',
} as const;

const stretch = (from: number, to: number) => ({
  from: {transform: [{scaleY: from / LINE_MAX_HEIGHT}]},
  to: {transform: [{scaleY: to / LINE_MAX_HEIGHT}]},
});

const fading = {from: {opacity: 0.7}, '70%': {opacity: 0}, to: {opacity: 0}};

const styles = StyleSheet.create({
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 2,
    pointerEvents: 'none',
  },
  glow: {...StyleSheet.absoluteFill, opacity: 0.7},
  gradient: {flex: 1, borderRadius: radii.small},
  bar: {width: 3, height: LINE_MAX_HEIGHT, borderRadius: 2, backgroundColor: '#B0B9FF'},
});
