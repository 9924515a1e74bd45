import {useEffect, useRef} from 'react';
import {type SharedValue} from 'react-native-reanimated';

import {clock} from '#/platform/clock/clock';

import {runProgress} from './useSlideClock';

const TOLERATED_DRIFT_MS = 300;

/** Keeps the slide's progress with its clip. It runs by itself and is set anew only when it has drifted. */
export function useClipProgress(isPlaying: boolean, startTime: number, progress: SharedValue<number>) {
  const endsAt = useRef(-Infinity);

  useEffect(() => {
    if (!isPlaying) return undefined;
    endsAt.current = -Infinity;
    // A clip that is left starts from its beginning the next time.
    return () => progress.set(0);
  }, [isPlaying, progress]);

  return function follow(seconds: number, end: number) {
    if (end <= startTime) return;
    const remainingMs = Math.max(0, (end - seconds) * 1000);
    const nextEnd = clock.monotonicNow() + remainingMs;
    if (Math.abs(nextEnd - endsAt.current) <= TOLERATED_DRIFT_MS) return;
    endsAt.current = nextEnd;
    progress.set(Math.min(1, Math.max(0, (seconds - startTime) / (end - startTime))));
    runProgress(progress, remainingMs);
  };
}
