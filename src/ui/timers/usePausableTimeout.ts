import {useEffect, useState} from 'react';

import {clock, type CancelTimer} from '#/platform/clock/clock';

/** One timeout that can be held: the time spent so far counts, the time held doesn't. */
export function usePausableTimeout() {
  const [timeout] = useState(createPausableTimeout);
  useEffect(() => timeout.clear, [timeout]);
  return timeout;
}

function createPausableTimeout() {
  let cancelTimer: CancelTimer | undefined;
  let callback: (() => void) | undefined;
  let remaining = 0;
  let startedAt = 0;
  let isPaused = false;

  function arm() {
    startedAt = clock.monotonicNow();
    cancelTimer = clock.after(remaining, () => {
      const run = callback;
      cancelTimer = callback = undefined;
      run?.();
    });
  }

  function stop() {
    cancelTimer?.();
    cancelTimer = undefined;
  }

  const getRemainingMs = () =>
    cancelTimer ? Math.max(0, remaining - (clock.monotonicNow() - startedAt)) : remaining;

  return {
    start(milliseconds: number, run: () => void) {
      stop();
      callback = run;
      remaining = milliseconds;
      if (!isPaused) arm();
    },
    clear() {
      stop();
      callback = undefined;
    },
    /** The time left, or null when nothing is pending. */
    pause() {
      isPaused = true;
      remaining = getRemainingMs();
      stop();
      return callback ? remaining : null;
    },
    resume() {
      isPaused = false;
      if (callback && !cancelTimer) arm();
    },
    getRemainingMs,
    isPending: () => callback !== undefined,
  };
}
