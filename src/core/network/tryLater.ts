import {type CancelTimer, clock} from '#/platform/clock/clock';

import {getRetryDelay} from './getRetryDelay';
import {waitForNetwork} from './waitForNetwork';

/** Runs after a wait that grows with the failures in a row, and not before there is a network. */
export function tryLater(failures: number, run: () => void): CancelTimer {
  let stopWaiting: CancelTimer | undefined;
  const cancelTimer = clock.after(getRetryDelay(failures), () => {
    stopWaiting = waitForNetwork(run);
  });
  return () => {
    cancelTimer();
    stopWaiting?.();
  };
}
