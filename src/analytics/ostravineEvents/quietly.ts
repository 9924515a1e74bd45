/** For what is a convenience here: a failure counts as nothing there. */
export function quietly<Result>(operation: () => Result): Result | undefined {
  try {
    return operation();
  } catch {
    return undefined;
  }
}
