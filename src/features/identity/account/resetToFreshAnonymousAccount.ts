import {ErrorIds} from '#/core/constants/ErrorIds';
import {createRequest} from '#/core/store/createRequest';
import {defineRequest} from '#/core/store/defineRequest';
import {authService} from '#/platform/services';
import {setPendingAnonymousReset, setRemoveUserInProgress} from '#/state/identity/authSlice';
import {selectorUser} from '#/state/profile/userSelectors';

import {ensureRestoreKeys} from '../restore/ensureRestoreKeys';
import {clearSessionState} from './clearSessionState';
import {createUser} from './userDocument';

/** Puts a fresh anonymous account in the place of a deleted one. Until it succeeds the reset stays pending. */
export const resetToFreshAnonymousAccount = createRequest(
  defineRequest<void>('user/resetToFreshAnonymousAccount'),
  async (_, {dispatch, getState}) => {
    dispatch(setRemoveUserInProgress(true));
    try {
      // A repeated reset has nothing left to clear, and needn't start the app anew.
      if (selectorUser(getState())) dispatch(clearSessionState());
      const current = authService.currentUser();
      const {uid: userId} = current?.isAnonymous ? current : await authService.signInAnonymously();
      const created = await dispatch(
        createUser({userId, displayName: null, email: null, isAnonymousCreate: true}),
      );
      if (createUser.rejected.match(created)) throw new Error(created.payload);
      void ensureRestoreKeys('after_reset');
      dispatch(setPendingAnonymousReset(false));
    } finally {
      dispatch(setRemoveUserInProgress(false));
    }
  },
  {errorId: ErrorIds.userResetToAnonymousFailed, retries: false},
);
