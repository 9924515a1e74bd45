import {useState} from 'react';
import {I18nManager, StyleSheet, View} from 'react-native';
import Animated, {
  type SharedValue,
  useAnimatedReaction,
  useAnimatedStyle,
  useSharedValue,
} from 'react-native-reanimated';
import {scheduleOnRN} from 'react-native-worklets';

import {useLayoutScale} from '#/ui/styles/useLayoutScale';

import {ACTIVE_WIDTH, DOT, GAP, StepperDot} from './StepperDot';
import {StepperMark} from './StepperMark';
import {MAX_VISIBLE_DOTS, moveStepperWindow} from './stepperWindow';

const STEP = DOT + GAP;
/** For the focus ring; less than the gap, so that no further dot shows in it. */
const RING_SPACE = 4;
const DIRECTION = I18nManager.getConstants().isRTL ? 1 : -1;

type Props = {
  count: number;
  activeIndex: number;
  /** The carousel's, in items. */
  position: SharedValue<number>;
  /** Of the active item, from 0 to 1. */
  progress: SharedValue<number>;
  onDotPress: (index: number) => void;
};

/** A dot an item, seven at most; the active one fills while its item has its turn. */
export function HeroStepper({count, activeIndex, position, progress, onDotPress}: Props) {
  const {horizontal: scale} = useLayoutScale();
  const visible = Math.min(count, MAX_VISIBLE_DOTS);
  const [firstInWindow, setFirstInWindow] = useState(0);
  const window = useSharedValue({start: 0, settledStart: 0});
  useAnimatedReaction(
    () => moveStepperWindow(position.value, count, window.value),
    next => {
      const {start, settledStart} = window.value;
      if (next.start === start && next.settledStart === settledStart) return;
      if (Math.round(next.start) !== Math.round(start))
        scheduleOnRN(setFirstInWindow, Math.round(next.start));
      window.value = next;
    },
  );
  const rowStyle = useAnimatedStyle(() => ({
    transform: [{translateX: DIRECTION * window.value.start * STEP * scale}],
  }));
  const width = count > visible ? ((visible - 1) * STEP + ACTIVE_WIDTH) * scale + 2 * RING_SPACE : undefined;
  return (
    <View style={[styles.window, {width}]}>
      <Animated.View
        style={[styles.row, {gap: GAP * scale, paddingRight: (ACTIVE_WIDTH - DOT) * scale}, rowStyle]}
      >
        {Array.from({length: count}, (_, index) => (
          <StepperDot
            key={index}
            index={index}
            count={count}
            visible={visible}
            isActive={index === activeIndex}
            isInWindow={index >= firstInWindow && index < firstInWindow + visible}
            window={window}
            position={position}
            onPress={onDotPress}
          />
        ))}
        <StepperMark count={count} position={position} progress={progress} />
      </Animated.View>
    </View>
  );
}

const styles = StyleSheet.create({
  window: {overflow: 'hidden', padding: RING_SPACE, margin: -RING_SPACE},
  row: {flexDirection: 'row', alignItems: 'center'},
});
