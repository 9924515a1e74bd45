import {useEffect, useState} from 'react';
import {StyleSheet} from 'react-native';
import Animated, {useAnimatedStyle, useSharedValue, withTiming} from 'react-native-reanimated';

import {clock} from '#/platform/clock/clock';
import {durations} from '#/ui/motion/motion';

import {NewToastComponent} from './NewToastComponent';
import {addToastHost, type Toast} from './toast';

/** How far a toast slides into its place. */
const WAY = 40;

/** Draws the toasts. A native modal window that shows toasts has a host of its own. */
export function ToastComponent() {
  const [toast, setToast] = useState<Toast>();
  const [isShown, setIsShown] = useState(false);
  const progress = useSharedValue(0);

  useEffect(
    () =>
      addToastHost(next => {
        if (next) setToast(next);
        setIsShown(next !== undefined);
      }),
    [],
  );
  useEffect(() => {
    progress.value = withTiming(isShown ? 1 : 0, {duration: durations.slow});
    // Out of sight it would still be there for screen readers.
    if (!isShown) return clock.after(durations.slow, () => setToast(undefined));
    if (toast?.autoHide) return clock.after(toast.visibilityTime, () => setIsShown(false));
  }, [isShown, progress, toast]);

  const isAtTop = toast?.position !== 'bottom';
  const animatedStyle = useAnimatedStyle(() => ({
    opacity: progress.value,
    transform: [{translateY: (1 - progress.value) * (isAtTop ? -WAY : WAY)}],
  }));
  if (!toast) return null;
  const {type, text1, text2, topOffset, bottomOffset} = toast;
  return (
    <Animated.View style={[styles.host, isAtTop ? {top: topOffset} : {bottom: bottomOffset}, animatedStyle]}>
      <NewToastComponent type={type} text1={text1} text2={text2} />
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  // Taps belong to what lies below.
  host: {position: 'absolute', left: 0, right: 0, alignItems: 'center', pointerEvents: 'none'},
});
