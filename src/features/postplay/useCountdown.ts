import {useEffect, useEffectEvent} from 'react';
import {cancelAnimation, Easing, useSharedValue, withTiming} from 'react-native-reanimated';

import {evenWhenReduced} from '#/ui/motion/springs';
import {usePausableTimeout} from '#/ui/timers/usePausableTimeout';

type Options = {
  durationMs: number;
  /** Another one starts the countdown anew. */
  turn?: number;
  isOff?: boolean;
  isPaused: boolean;
  onEnd: () => void;
};

/** Ends by itself after a while. Gives its progress, from 0 to 1, which is what the viewer sees of it. */
export function useCountdown({durationMs, turn = 0, isOff = false, isPaused, onEnd}: Options) {
  const timeout = usePausableTimeout();
  const progress = useSharedValue(0);
  const end = useEffectEvent(onEnd);
  const fill = useEffectEvent(() => {
    const timing = {duration: timeout.getRemainingMs(), easing: Easing.linear, ...evenWhenReduced};
    if (timeout.isPending() && !isPaused) progress.set(withTiming(1, timing));
  });

  useEffect(() => {
    cancelAnimation(progress);
    progress.set(isOff ? 1 : 0);
    if (isOff) timeout.clear();
    else timeout.start(durationMs, () => end());
    fill();
  }, [turn, durationMs, isOff, timeout, progress]);
  useEffect(() => {
    if (isPaused) {
      timeout.pause();
      cancelAnimation(progress);
    } else {
      timeout.resume();
      fill();
    }
  }, [isPaused, timeout, progress]);

  return progress;
}
