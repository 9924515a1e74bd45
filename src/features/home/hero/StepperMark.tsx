import {PixelRatio, StyleSheet} from 'react-native';
import Animated, {type SharedValue, useAnimatedStyle, useDerivedValue} from 'react-native-reanimated';

import {theme} from '#/core/theme/theme';
import {wrapCarouselProgress} from '#/ui/lists/carouselLayout';
import {useLayoutScale} from '#/ui/styles/useLayoutScale';

import {ACTIVE_WIDTH, DOT, GAP} from './StepperDot';

type Props = {count: number; position: SharedValue<number>; progress: SharedValue<number>};

/** Lies on the active dot and fills while its item has its turn. Only moved: a new width would be a new layout. */
export function StepperMark({count, position, progress}: Props) {
  const {horizontal: scale} = useLayoutScale();
  // In whole device pixels: a slow fill needs no new drawing in every frame.
  const steps = Math.max(1, Math.round(DOT * scale * PixelRatio.get()));
  const fill = useDerivedValue(() => Math.round(Math.min(1, Math.max(0, progress.value)) * steps) / steps);
  const trackStyle = useAnimatedStyle(() => {
    const current = wrapCarouselProgress(position.value, count);
    // From the last dot to the first it fades over.
    const isWrapping = current > count - 1;
    const place = isWrapping ? (count - current > 0.5 ? count - 1 : 0) : current;
    return {
      opacity: isWrapping ? Math.abs(2 * (count - current) - 1) : 1,
      transform: [{translateX: place * (DOT + GAP) * scale}],
    };
  });
  const fillStyle = useAnimatedStyle(() => ({
    opacity: Math.abs(2 * (position.value - Math.floor(position.value)) - 1),
    transform: [{translateX: (ACTIVE_WIDTH - DOT) * (fill.value - 1) * scale}],
  }));
  const size = {width: ACTIVE_WIDTH * scale, height: DOT * scale};
  return (
    <Animated.View style={[styles.track, size, trackStyle]}>
      <Animated.View style={[styles.fill, size, fillStyle]} />
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  track: {
    position: 'absolute',
    left: 0,
    borderRadius: ACTIVE_WIDTH,
    backgroundColor: theme.textWhite40,
    overflow: 'hidden',
    pointerEvents: 'none',
  },
  fill: {borderRadius: ACTIVE_WIDTH, backgroundColor: theme.textOnColor},
});
