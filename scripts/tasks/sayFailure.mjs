/** Ends a script in one plain line where its work fails: what went wrong stands above it. */
export function sayFailure(error) {
  console.error(`\nStopped: ${error.message}.`);
  process.exitCode = 1;
}
