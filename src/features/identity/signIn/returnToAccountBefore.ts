import {authService} from '#/platform/services';

import {ensureRestoreKeys} from '../restore/ensureRestoreKeys';
import {tryRestoreAndroidSession} from '../restore/tryRestoreAndroidSession';

/**
 * The app was closed while it changed accounts. As long as the restore slot leads to the one before, nothing has
 * moved yet: the viewer is who they were, and can sign in again.
 */
export async function returnToAccountBefore(userId: string) {
  const outcome = await tryRestoreAndroidSession();
  if (outcome.status !== 'restored' || outcome.uid !== userId) return false;
  await authService.signInWithCustomToken(outcome.customToken);
  // The secret is used up.
  void ensureRestoreKeys('after_restore');
  return true;
}
