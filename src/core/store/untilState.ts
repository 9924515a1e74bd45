import {within} from '#/platform/clock/within';

import {getState, subscribe} from './appStore';
import {type RootState} from './RootState';

/** Resolves as soon as the store says so, and in any case after `longestWaitMs`. */
export function untilState(holds: (state: RootState) => boolean, longestWaitMs: number) {
  let stop = () => {};
  const change = new Promise<void>(resolve => {
    const check = () => holds(getState()) && resolve();
    stop = subscribe(check);
    check();
  });
  return within(longestWaitMs, change).finally(() => stop());
}
