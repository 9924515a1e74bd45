import {createSlice} from '@reduxjs/toolkit';

import {fieldSetters} from '#/core/store/fieldSetters';
import {type SlicePersistence} from '#/core/store/SlicePersistence';
import {type AuthCredential} from '#/platform/auth/AuthService';
import {clearUserReducer} from '#/state/profile/accountActions';

type AuthState = {
  /** Signed in with a provider, an e-mail or a web account, not anonymously. */
  loggedIn: boolean;
  loginInProgress: boolean;
  removeUserInProgress: boolean;
  /** The account is deleted on the server; the device has yet to get a fresh one. */
  pendingAnonymousReset: boolean;
  autoLoginInProgress: boolean;
  /** A provider's credential, held until the viewer has signed in to the account that has its e-mail. */
  credTemp: {credential: AuthCredential; email: string} | null;
};

declare module '#/core/store/RootState' {
  interface RootState {
    Auth: AuthState;
  }
}

const initialState: AuthState = {
  loggedIn: false,
  loginInProgress: false,
  removeUserInProgress: false,
  pendingAnonymousReset: false,
  autoLoginInProgress: false,
  credTemp: null,
};

export const authPersistence: SlicePersistence<AuthState> = {
  fields: {
    loggedIn: 'kept',
    loginInProgress: 'transient',
    removeUserInProgress: 'transient',
    pendingAnonymousReset: 'kept',
    autoLoginInProgress: 'transient',
    credTemp: 'transient',
  },
};

const set = fieldSetters<AuthState>();

export const {
  name: authName,
  reducer: authReducer,
  actions: {
    setLoggedIn,
    setLoginInProgress,
    setRemoveUserInProgress,
    setPendingAnonymousReset,
    setAutoLoginInProgress,
    setCredTemp,
  },
} = createSlice({
  name: 'Auth',
  initialState,
  reducers: {
    setLoggedIn: set('loggedIn'),
    setLoginInProgress: set('loginInProgress'),
    setRemoveUserInProgress: set('removeUserInProgress'),
    setPendingAnonymousReset: set('pendingAnonymousReset'),
    setAutoLoginInProgress: set('autoLoginInProgress'),
    setCredTemp: set('credTemp'),
  },
  extraReducers: builder =>
    builder.addCase(clearUserReducer, state => {
      state.loggedIn = false;
      state.credTemp = null;
    }),
});
