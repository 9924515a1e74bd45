/** All tabs are one device: what one of them decides, the next finds decided. */
export const oneTabAtATime = async <Result>(run: () => Promise<Result> | Result): Promise<Result> =>
  // Pages without encryption have no locks.
  'locks' in navigator ? await navigator.locks.request('local-auth', run) : run();
