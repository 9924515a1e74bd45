import {StyleSheet} from 'react-native';
import Animated, {type SharedValue, useAnimatedStyle} from 'react-native-reanimated';

import {theme} from '#/core/theme/theme';
import {PressableScale} from '#/ui/controls/PressableScale';
import {useLayoutScale} from '#/ui/styles/useLayoutScale';

import {getActiveness, getPush, type StepperWindow} from './stepperWindow';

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
  onPress: (index: number) => void;
};

/** The active one lies below the mark, which moves from dot to dot. */
export function StepperDot({index, count, visible, isActive, isInWindow, window, position, onPress}: Props) {
  const {horizontal: scale} = useLayoutScale();
  const placeStyle = useAnimatedStyle(() => {
    const slot = index - window.value.start;
    const presence = Math.min(1, Math.max(0, Math.min(slot + 1, visible - slot)));
    const push = (ACTIVE_WIDTH - DOT) * scale * getPush(position.value, index, count);
    return {
      opacity: presence * (1 - getActiveness(position.value, index, count)),
      transform: [{translateX: push}, {scale: presence}],
    };
  });
  const testID = `top_banner_dot_${index + 1}`;
  return (
    <Animated.View style={placeStyle}>
      <PressableScale
        testID={testID}
        accessibilityLabel={testID}
        accessibilityState={{selected: isActive}}
        disabled={!isInWindow}
        hitSlop={HIT_SLOP}
        focusRingRadius={DOT}
        style={[styles.dot, {width: DOT * scale, height: DOT * scale}]}
        onPress={() => onPress(index)}
      />
    </Animated.View>
  );
}

const styles = StyleSheet.create({dot: {borderRadius: DOT, backgroundColor: theme.textWhite40}});
