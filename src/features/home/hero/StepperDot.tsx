import {PixelRatio, StyleSheet} from 'react-native';
import Animated, {type SharedValue, useAnimatedStyle, useDerivedValue} from 'react-native-reanimated';

import {theme} from '#/core/theme/theme';
import {PressableScale} from '#/ui/controls/PressableScale';
import {useLayoutScale} from '#/ui/styles/useLayoutScale';

import {getActiveness, type StepperWindow} from './stepperWindow';

export const DOT = 8;
export const ACTIVE_WIDTH = 16;
export const GAP = 6;
/** Sideways only as far as the next dot's. */
const HIT_SLOP = {top: 10, right: GAP / 2, bottom: 10, left: GAP / 2};

type Props = {
  index: number;
  count: number;
  visible: number;
  isActive: boolean;
  isInWindow: boolean;
  window: SharedValue<StepperWindow>;
  position: SharedValue<number>;
  progress: SharedValue<number>;
  onPress: (index: number) => void;
};

export function StepperDot({
  index,
  count,
  visible,
  isActive,
  isInWindow,
  window,
  position,
  progress,
  onPress,
}: Props) {
  const {horizontal: scale} = useLayoutScale();
  // In whole device pixels: a slow fill needs no new drawing in every frame.
  const steps = Math.max(1, Math.round(DOT * scale * PixelRatio.get()));
  const fill = useDerivedValue(() =>
    isActive ? Math.round(Math.min(1, Math.max(0, progress.value)) * steps) / steps : 0,
  );
  const trackStyle = useAnimatedStyle(() => {
    const slot = index - window.value.start;
    const presence = Math.min(1, Math.max(0, Math.min(slot + 1, visible - slot)));
    return {
      width: (DOT + (ACTIVE_WIDTH - DOT) * getActiveness(position.value, index, count)) * scale,
      opacity: presence,
      transform: [{scale: presence}],
    };
  });
  const fillStyle = useAnimatedStyle(() => ({
    opacity: getActiveness(position.value, index, count),
    transform: [{translateX: (ACTIVE_WIDTH - DOT) * (fill.value - 1) * scale}],
  }));
  const testID = `top_banner_dot_${index + 1}`;
  return (
    <PressableScale
      testID={testID}
      accessibilityLabel={testID}
      accessibilityState={{selected: isActive}}
      disabled={!isInWindow}
      hitSlop={HIT_SLOP}
      focusRingRadius={DOT}
      onPress={() => onPress(index)}
    >
      <Animated.View style={[styles.track, {height: DOT * scale}, trackStyle]}>
        <Animated.View style={[styles.fill, {width: ACTIVE_WIDTH * scale, height: DOT * scale}, fillStyle]} />
      </Animated.View>
    </PressableScale>
  );
}

const styles = StyleSheet.create({
  track: {borderRadius: ACTIVE_WIDTH, backgroundColor: theme.textWhite40, overflow: 'hidden'},
  fill: {borderRadius: ACTIVE_WIDTH, backgroundColor: theme.textOnColor},
});
