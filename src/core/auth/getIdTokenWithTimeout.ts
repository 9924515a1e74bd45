import {clock} from '#/platform/clock/clock';
import {authService} from '#/platform/services';

import {ONE_SECOND_IN_MS} from '../constants/time';

/** The signed-in user's token for the product's own functions; nothing when nobody is signed in. */
export async function getIdTokenWithTimeout(forceRefresh = false) {
  if (!authService.currentUser()) return undefined;
  return new Promise<string>((resolve, reject) => {
    const cancelTimeout = clock.after(10 * ONE_SECOND_IN_MS, () => reject(new Error('getIdToken timed out')));
    authService.getIdToken(forceRefresh).then(resolve, reject).finally(cancelTimeout);
  });
}
