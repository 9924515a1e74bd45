import {useEffect, useState} from 'react';

import {clock, type CancelTimer} from '#/platform/clock/clock';

/** The first call of a burst runs at once, the last one when the interval is over. */
export function useThrottle<Args extends unknown[]>(callback: (...args: Args) => void, interval: number) {
  const [throttle] = useState(() => createThrottle<Args>());
  useEffect(() => {
    throttle.callback = callback;
    throttle.interval = interval;
  });
  useEffect(() => () => throttle.cancel(), [throttle]);
  return throttle.call;
}

function createThrottle<Args extends unknown[]>() {
  let lastRun = -Infinity;
  let pending: Args;
  let cancelTimer: CancelTimer | undefined;

  function run(args: Args) {
    lastRun = clock.monotonicNow();
    throttle.callback(...args);
  }

  const throttle = {
    callback: (..._args: Args) => {},
    interval: 0,
    call(...args: Args) {
      const rest = throttle.interval - (clock.monotonicNow() - lastRun);
      if (rest <= 0) {
        throttle.cancel();
        return run(args);
      }
      pending = args;
      cancelTimer ??= clock.after(rest, () => {
        cancelTimer = undefined;
        run(pending);
      });
    },
    cancel() {
      cancelTimer?.();
      cancelTimer = undefined;
    },
  };
  return throttle;
}
