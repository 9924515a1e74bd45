import {clock} from './clock';

/** Undefined when the result isn't there in time. */
export function within<Result>(milliseconds: number, result: Promise<Result>): Promise<Result | undefined> {
  return new Promise((resolve, reject) => {
    const cancel = clock.after(milliseconds, () => resolve(undefined));
    result.then(resolve, reject).finally(cancel);
  });
}
