import {type RootState} from '#/core/store/RootState';

export const selectorLoggedIn = (state: RootState) => state.Auth.loggedIn;
export const selectorLoginInProgress = (state: RootState) => state.Auth.loginInProgress;
export const selectorRemoveUserInProgress = (state: RootState) => state.Auth.removeUserInProgress;
export const selectorPendingAnonymousReset = (state: RootState) => state.Auth.pendingAnonymousReset;
export const selectorAutoLoginInProgress = (state: RootState) => state.Auth.autoLoginInProgress;
export const selectorCredTemp = (state: RootState) => state.Auth.credTemp;
