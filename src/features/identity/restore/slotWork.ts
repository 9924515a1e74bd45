import {createQueue} from '#/platform/createQueue';

let clearCount = 0;

/** For what reads and writes the restore slot. */
export const queueSlotWork = createQueue();

export function announceClear() {
  clearCount += 1;
}

/** Tells whether a clear was asked for since: then what runs must leave no trace of the account. */
export function watchForClears() {
  const seen = clearCount;
  return () => clearCount !== seen;
}
