import {crashReporter} from '#/platform/crashReporter/crashReporter';

import {type ErrorId} from '../constants/ErrorIds';

/** A failure is recorded, and gives what stands for it. */
export function attempt<Result>(errorId: ErrorId, whenFailed: Result, operation: () => Result): Result {
  try {
    return operation();
  } catch (error) {
    crashReporter.recordError(error, errorId);
    return whenFailed;
  }
}
