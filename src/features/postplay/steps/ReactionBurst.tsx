import {StyleSheet} from 'react-native';
import Animated, {interpolate, type SharedValue, useAnimatedStyle} from 'react-native-reanimated';

import {horizontalScale} from '#/core/scaling/scaling';
import {theme} from '#/core/theme/theme';
import {useStyles} from '#/ui/styles/useStyles';

const PARTICLES = Array.from({length: 10}, (_, index) => index);

/** Rays and dots that fly off the middle of a chosen reaction. */
export const ReactionBurst = ({phase}: {phase: SharedValue<number>}) =>
  PARTICLES.map(index => <Particle key={index} index={index} phase={phase} />);

function Particle({index, phase}: {index: number; phase: SharedValue<number>}) {
  const radii = useStyles(getRadii);
  const flying = useAnimatedStyle(() => {
    const along = (values: number[]) => interpolate(phase.value, [0, 1, 2], values);
    return {
      opacity: along([0, 1, 0]),
      transform: [{rotate: `${index * 36}deg`}, {translateY: -along(radii)}, {scale: along([0.25, 1, 0.5])}],
    };
  });
  return <Animated.View style={[styles.particle, index % 2 ? styles.dot : styles.ray, flying]} />;
}

const getRadii = () => [30, 44, 66].map(radius => horizontalScale(radius));

const styles = StyleSheet.create({
  particle: {position: 'absolute', backgroundColor: theme.bgWhite, pointerEvents: 'none'},
  ray: {left: -1, top: -5, width: 2, height: 10, borderRadius: 1},
  dot: {left: -2, top: -2, width: 4, height: 4, borderRadius: 2},
});
