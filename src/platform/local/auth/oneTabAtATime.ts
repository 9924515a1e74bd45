/** A device runs the app once. */
export const oneTabAtATime = async <Result>(run: () => Promise<Result> | Result) => run();
