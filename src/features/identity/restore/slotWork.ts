let last: Promise<unknown> = Promise.resolve();
let clearCount = 0;

/** Runs what reads and writes the restore slot one after another. */
export function queueSlotWork<Result>(run: () => Promise<Result>): Promise<Result> {
  const work = last.then(run);
  last = work.catch(() => undefined);
  return work;
}

export function announceClear() {
  clearCount += 1;
}

/** Tells whether a clear was asked for since: then what runs must leave no trace of the account. */
export function watchForClears() {
  const seen = clearCount;
  return () => clearCount !== seen;
}
