import {type AppDispatch, type RootState} from '#/core/store/RootState';
import {clock} from '#/platform/clock/clock';

import {getRetryDelay} from './getRetryDelay';

type End = {type: string} | undefined;
type Request = (dispatch: AppDispatch, getState: () => RootState) => Promise<End>;

/**
 * For lists that are read whole, whatever is on the screen. Settles with the first try; while the list is still wanted,
 * a failed one is followed by others, each after a longer wait.
 */
export const runWithRetries =
  (start: () => Request, isWanted: (state: RootState) => boolean, failures = 0) =>
  async (dispatch: AppDispatch, getState: () => RootState) => {
    const end = await dispatch(start());
    if (!end?.type.endsWith('/rejected')) return;
    clock.after(getRetryDelay(failures + 1), () => {
      if (isWanted(getState())) void dispatch(runWithRetries(start, isWanted, failures + 1));
    });
  };
