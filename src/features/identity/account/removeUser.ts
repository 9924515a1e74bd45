import {getIdTokenWithTimeout} from '#/core/auth/getIdTokenWithTimeout';
import {AppConstants} from '#/core/constants/AppConstants';
import {ErrorIds} from '#/core/constants/ErrorIds';
import {ONE_SECOND_IN_MS} from '#/core/constants/time';
import {createRequest} from '#/core/store/createRequest';
import {defineRequest} from '#/core/store/defineRequest';
import {postJson} from '#/platform/http/postJson';
import {authService} from '#/platform/services';
import {setPendingAnonymousReset, setRemoveUserInProgress} from '#/state/identity/authSlice';

import {forgetMovesOf} from '../moves/moveBelongings';
import {resetToFreshAnonymousAccount} from './resetToFreshAnonymousAccount';

/** Deletes the account on the server, then starts over with a fresh one. */
export const removeUser = createRequest(
  defineRequest<void>('user/removeUser'),
  async (_, {dispatch}) => {
    dispatch(setRemoveUserInProgress(true));
    try {
      const uid = authService.currentUser()?.uid;
      await requestDeletion(await getIdTokenWithTimeout(true));
      dispatch(setPendingAnonymousReset(true));
      // The client would go on as the deleted account: an anonymous one would even be taken for the fresh one.
      await authService.signOut();
      if (uid) await forgetMovesOf(uid);
    } catch (error) {
      dispatch(setRemoveUserInProgress(false));
      throw error;
    }
    void dispatch(resetToFreshAnonymousAccount());
  },
  {errorId: ErrorIds.userRemoveUserFailed, retries: false},
);

async function requestDeletion(token: string | undefined) {
  if (!token) throw new Error('No authenticated user to delete');
  const options = {token, timeoutMs: 15 * ONE_SECOND_IN_MS};
  const response = await postJson(AppConstants.DELETE_USER_ACCOUNT_ENDPOINT, {}, options);
  const body = await response.json<{deleted?: unknown} | null>().catch(() => null);
  if (!response.ok || body?.deleted !== true) {
    throw new Error(`Unexpected delete response: ${JSON.stringify(body)}`);
  }
}
