/** What it is given runs one after another, also after a failure. */
export function createQueue() {
  let last: Promise<unknown> = Promise.resolve();
  return <Result>(run: () => Promise<Result>): Promise<Result> => {
    const work = last.then(run);
    last = work.catch(() => undefined);
    return work;
  };
}
