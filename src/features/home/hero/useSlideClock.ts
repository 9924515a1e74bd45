import {useEffect, useEffectEvent} from 'react';
import {cancelAnimation, Easing, ReduceMotion, type SharedValue, withTiming} from 'react-native-reanimated';

import {type CancelTimer, clock} from '#/platform/clock/clock';

const SLIDE_MS = 4_000;
const RESTARTS_AFTER_MS = 1_500;

/** Lets the progress run from where it is to its end. It tells the time: reduced motion keeps it. */
export const runProgress = (progress: SharedValue<number>, remainingMs: number) =>
  progress.set(
    withTiming(1, {duration: remainingMs, easing: Easing.linear, reduceMotion: ReduceMotion.Never}),
  );

/** Times a slide that has no clip to time it. Held in between, it goes on from where it was. */
export function useSlideClock(isRunning: boolean, progress: SharedValue<number>, onEnd: () => void) {
  const end = useEffectEvent(onEnd);
  useEffect(() => {
    if (!isRunning) return undefined;
    let cancelTimer: CancelTimer;

    function run() {
      const remainingMs = (1 - progress.get()) * SLIDE_MS;
      if (remainingMs <= 0) return startAgain();
      runProgress(progress, remainingMs);
      cancelTimer = clock.after(remainingMs, () => {
        end();
        startAgain();
      });
    }
    // Whoever is still here then could not be moved on.
    function startAgain() {
      cancelTimer = clock.after(RESTARTS_AFTER_MS, () => {
        progress.set(0);
        run();
      });
    }
    run();
    return () => {
      cancelTimer();
      cancelAnimation(progress);
    };
  }, [isRunning, progress]);
}
