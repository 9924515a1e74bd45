import {StyleSheet, View} from 'react-native';
import Animated, {
  Extrapolation,
  interpolate,
  type SharedValue,
  useAnimatedStyle,
} from 'react-native-reanimated';

import {wrapCarouselProgress} from '#/ui/lists/carouselLayout';

const LOOKS = {
  spotlight: {size: 6, color: 'rgba(255, 255, 255, 0.35)', activeColor: '#FFFFFF'},
  banner: {size: 5, color: 'rgba(255, 255, 255, 0.45)', activeColor: 'rgba(255, 255, 255, 0.95)'},
} as const;
const ACTIVE_WIDTH = 16;

type Look = (typeof LOOKS)[keyof typeof LOOKS];
type Props = {count: number; progress: SharedValue<number>; variant: keyof typeof LOOKS};

/** A dot a slide; that of the slide in view is drawn out. */
export function KelvoranPaginationDots({count, progress, variant}: Props) {
  if (count < 2) return null;
  const look = LOOKS[variant];
  return (
    <View aria-hidden importantForAccessibility="no-hide-descendants" style={[styles.row, {gap: look.size}]}>
      {Array.from({length: count}, (_, index) => (
        <Dot key={index} index={index} count={count} progress={progress} look={look} />
      ))}
    </View>
  );
}

/** Around the ring. */
function getDistance(progress: number, index: number, count: number) {
  'worklet';
  const distance = Math.abs(wrapCarouselProgress(progress, count) - index);
  return Math.min(distance, count - distance);
}

type DotProps = {index: number; count: number; progress: SharedValue<number>; look: Look};

function Dot({index, count, progress, look: {size, color, activeColor}}: DotProps) {
  const width = useAnimatedStyle(() => ({
    width: interpolate(
      getDistance(progress.value, index, count),
      [0, 1],
      [ACTIVE_WIDTH, size],
      Extrapolation.CLAMP,
    ),
  }));
  const light = useAnimatedStyle(() => ({
    opacity: interpolate(getDistance(progress.value, index, count), [0, 1], [1, 0], Extrapolation.CLAMP),
  }));
  return (
    <Animated.View
      style={[styles.dot, {height: size, borderRadius: size / 2, backgroundColor: color}, width]}
    >
      <Animated.View style={[StyleSheet.absoluteFill, {backgroundColor: activeColor}, light]} />
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  row: {flexDirection: 'row', justifyContent: 'center', maxWidth: '90%', pointerEvents: 'none'},
  // Many dots make room for each other.
  dot: {flexShrink: 1, overflow: 'hidden'},
});
