import {type AppDispatch} from '#/core/store/RootState';
import {authService} from '#/platform/services';

import {clearRestoreKeys} from '../restore/clearRestoreKeys';
import {clearSessionState} from './clearSessionState';

/** The device goes on with a fresh anonymous account; the one that is left can be signed in to again. */
export const signOut = () => async (dispatch: AppDispatch) => {
  void clearRestoreKeys();
  await authService.signOut();
  dispatch(clearSessionState());
};
