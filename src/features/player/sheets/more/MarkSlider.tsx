import {StyleSheet, View} from 'react-native';
import {Gesture, GestureDetector} from 'react-native-gesture-handler';
import Animated, {useAnimatedStyle, useSharedValue, withTiming} from 'react-native-reanimated';
import {scheduleOnRN} from 'react-native-worklets';

import {useColorTheme} from '#/core/theme/useColorTheme';
import {FocusableView} from '#/ui/focus/FocusableView';
import {durations} from '#/ui/motion/motion';
import {useMeasuredSize} from '#/ui/styles/useMeasuredSize';

const THUMB_SIZE = 16;
const MARK_SIZE = 6;
const TOUCH_HEIGHT = 44;
const STEP_TIMING = {duration: durations.quick};

type Props = {
  count: number;
  /** The chosen mark, from 0. */
  index: number;
  /** What a screen reader says of it. */
  valueText: string;
  testID: string;
  onSlide: (index: number) => void;
};

/** Chooses one of the marks on a line. The thumb follows the finger and comes to rest on the nearest. */
export function MarkSlider({count, index, valueText, testID, onSlide}: Props) {
  const {theme} = useColorTheme();
  const {size, onLayout} = useMeasuredSize();
  const last = count - 1;
  const width = size?.width ?? 0;
  const step = width / last;
  const finger = useSharedValue<number | null>(null);
  const reached = useSharedValue(index);

  function follow(x: number) {
    'worklet';
    finger.value = Math.min(Math.max(x, 0), width);
    const nearest = Math.round(finger.value / step);
    if (nearest === reached.value) return;
    reached.value = nearest;
    scheduleOnRN(onSlide, nearest);
  }
  const slide = Gesture.Pan()
    .minDistance(0)
    .onBegin(({x}) => {
      reached.value = index;
      follow(x);
    })
    .onUpdate(({x}) => follow(x))
    .onFinalize(() => {
      finger.value = null;
    });
  const thumbPlace = useAnimatedStyle(() => ({
    transform: [{translateX: finger.value ?? withTiming(index * step, STEP_TIMING)}],
  }));

  const moveBy = (difference: number) => onSlide(Math.min(Math.max(index + difference, 0), last));
  return (
    <FocusableView
      role="slider"
      aria-label={testID}
      aria-valuemin={0}
      aria-valuemax={last}
      aria-valuenow={index}
      aria-valuetext={valueText}
      accessibilityActions={[{name: 'increment'}, {name: 'decrement'}]}
      testID={testID}
      onAccessibilityAction={({nativeEvent}) => moveBy(nativeEvent.actionName === 'increment' ? 1 : -1)}
      onArrowKey={direction => moveBy(direction === 'next' ? 1 : -1)}
    >
      <GestureDetector gesture={slide}>
        <View style={styles.touchArea} onLayout={onLayout}>
          <View style={[styles.track, {backgroundColor: theme.iconTertiary}]} />
          {Array.from({length: count}, (_, mark) => (
            <View
              key={mark}
              style={[styles.mark, {left: mark * step, backgroundColor: theme.iconTertiary}]}
            />
          ))}
          {size && <Animated.View style={[styles.thumb, {backgroundColor: theme.iconOnColor}, thumbPlace]} />}
        </View>
      </GestureDetector>
    </FocusableView>
  );
}

const styles = StyleSheet.create({
  touchArea: {height: TOUCH_HEIGHT, justifyContent: 'center', cursor: 'pointer'},
  track: {height: 1},
  mark: {
    position: 'absolute',
    width: MARK_SIZE,
    height: MARK_SIZE,
    marginLeft: -MARK_SIZE / 2,
    borderRadius: MARK_SIZE / 2,
  },
  thumb: {
    position: 'absolute',
    left: -THUMB_SIZE / 2,
    width: THUMB_SIZE,
    height: THUMB_SIZE,
    borderRadius: THUMB_SIZE / 2,
  },
});
