import {useEffect} from 'react';
import {useAnimatedStyle, useSharedValue, withTiming} from 'react-native-reanimated';
import {useSafeAreaInsets} from 'react-native-safe-area-context';

import {softKeyboard} from '#/platform/keyboard/softKeyboard';

const DURATION_MS = 250;

/**
 * Keeps a view above the keyboard. `offsetBelow` is what lies between the view and the window's edge already, in
 * layout points.
 */
export function useKeyboardLift(enabled: boolean, offsetBelow: number) {
  const height = useSharedValue(0);
  const safeBottom = useSafeAreaInsets().bottom;

  useEffect(() => {
    const moveTo = (target: number, duration = DURATION_MS) => {
      height.value = withTiming(target, {duration: duration || DURATION_MS});
    };
    if (!enabled) return moveTo(0);
    const stopShow = softKeyboard.onShow(frame =>
      moveTo(frame.height && frame.height + safeBottom, frame.duration),
    );
    const stopHide = softKeyboard.onHide(frame => moveTo(0, frame.duration));
    return () => {
      stopShow();
      stopHide();
    };
  }, [enabled, height, safeBottom]);

  return useAnimatedStyle(() => ({paddingBottom: Math.max(0, height.value - offsetBelow)}));
}
