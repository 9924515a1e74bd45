import {type AppDispatch} from '#/core/store/RootState';
import {authService} from '#/platform/services';
import {setRemoveUserInProgress} from '#/state/identity/authSlice';

import {clearRestoreKeys} from '../restore/clearRestoreKeys';
import {clearSessionState} from './clearSessionState';

/**
 * The device goes on with a fresh anonymous account; the one that is left can be signed in to again.
 * `onSignedOut` still finds its viewer in the store.
 */
export const signOut = (onSignedOut?: () => void) => async (dispatch: AppDispatch) => {
  // Else the missing account would count as a lost one.
  dispatch(setRemoveUserInProgress(true));
  try {
    void clearRestoreKeys();
    await authService.signOut();
    onSignedOut?.();
    dispatch(clearSessionState());
  } finally {
    dispatch(setRemoveUserInProgress(false));
  }
};
