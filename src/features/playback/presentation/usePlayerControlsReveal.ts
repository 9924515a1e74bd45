import {useEffect, useState} from 'react';
import {useAnimatedStyle, useSharedValue, withTiming} from 'react-native-reanimated';
import {scheduleOnRN} from 'react-native-worklets';

import {durations} from '#/ui/motion/motion';

const SLIDE_DISTANCE = 30;

type Options = {
  /** Comes in from the right, or from below. */
  slide?: 'x' | 'y';
};

/** Fades a band of the player's controls in and out. It leaves the tree once it can't be seen. */
export function usePlayerControlsReveal(visible: boolean, {slide}: Options = {}) {
  const [shouldRender, setShouldRender] = useState(visible);
  const [isLaidOut, setIsLaidOut] = useState(false);
  const progress = useSharedValue(0);
  if (visible && !shouldRender) setShouldRender(true);

  useEffect(() => {
    function remove() {
      setShouldRender(false);
      setIsLaidOut(false);
    }
    // Before its first layout there is nothing to fade in.
    if (visible && !isLaidOut) return;
    progress.value = withTiming(visible ? 1 : 0, {duration: durations.standard}, isFinished => {
      if (isFinished && !visible) scheduleOnRN(remove);
    });
  }, [visible, isLaidOut, progress]);

  const animatedStyle = useAnimatedStyle(() => {
    const offset = slide ? (1 - progress.value) * SLIDE_DISTANCE : 0;
    return {
      opacity: progress.value,
      transform: [{translateX: slide === 'x' ? offset : 0}, {translateY: slide === 'y' ? offset : 0}],
    };
  });

  return {
    shouldRender,
    // As a property: animated views copy their styles, and a browser ignores "box-none" in a copy.
    pointerEvents: visible ? ('box-none' as const) : ('none' as const),
    animatedStyle,
    onLayout: () => setIsLaidOut(true),
  };
}
