import {ErrorIds} from '#/core/constants/ErrorIds';
import {ONE_SECOND_IN_MS} from '#/core/constants/time';
import {dispatch, getState} from '#/core/store/appStore';
import {type AuthUser} from '#/platform/auth/AuthService';
import {type CancelTimer, clock} from '#/platform/clock/clock';
import {crashReporter} from '#/platform/crashReporter/crashReporter';
import {authService} from '#/platform/services';
import {
  selectorLoginInProgress,
  selectorPendingAnonymousReset,
  selectorRemoveUserInProgress,
} from '#/state/identity/authSelectors';
import {setLoggedIn} from '#/state/identity/authSlice';
import {selectorUser} from '#/state/profile/userSelectors';

import {clearSessionState} from '../account/clearSessionState';
import {resetToFreshAnonymousAccount} from '../account/resetToFreshAnonymousAccount';
import {createUser, getUser} from '../account/userDocument';
import {returnToAccountBefore} from '../signIn/returnToAccountBefore';
import {signInViewer} from './signInViewer';

const FIRST_RETRY_DELAY_MS = 2 * ONE_SECOND_IN_MS;
const LONGEST_RETRY_DELAY_MS = 60 * ONE_SECOND_IN_MS;

// What is under way outlives a restart of the component tree: one account is signed in, whoever asks for it.
let isRunning = false;
let isAskedAgain = false;
let retryDelay = FIRST_RETRY_DELAY_MS;
let cancelRetry: CancelTimer | undefined;

/** Belongs to one start of the component tree. */
let start = {isSessionChecked: false, isLoaded: false};

/** The component tree starts: the stored viewer is checked and loaded again. */
export function beginViewerStart() {
  start = {isSessionChecked: false, isLoaded: false};
  endRetryWait();
}

/** Sees to it that somebody is signed in and that the store holds their user document. */
export function provideViewer() {
  isAskedAgain = true;
  if (!isRunning && !cancelRetry) void run();
}

/** What failed before is worth another try now. */
export function retryViewer() {
  const isWaiting = cancelRetry !== undefined;
  endRetryWait();
  if (isWaiting) provideViewer();
}

function endRetryWait() {
  cancelRetry?.();
  cancelRetry = undefined;
  retryDelay = FIRST_RETRY_DELAY_MS;
}

async function run() {
  isRunning = true;
  try {
    while (isAskedAgain) {
      isAskedAgain = false;
      if (await takeStep()) isAskedAgain = true;
    }
    retryDelay = FIRST_RETRY_DELAY_MS;
  } catch (error) {
    crashReporter.recordError(error, ErrorIds.useAuthCreateUserLoginHandlerFailed);
    cancelRetry = clock.after(retryDelay, () => {
      cancelRetry = undefined;
      provideViewer();
    });
    retryDelay = Math.min(retryDelay * 2, LONGEST_RETRY_DELAY_MS);
  } finally {
    isRunning = false;
  }
}

/** Tells whether there may be another step to take. */
async function takeStep(): Promise<boolean> {
  const current = start;
  const isFirst = !current.isSessionChecked;
  current.isSessionChecked = true;
  const state = getState();
  if (selectorLoginInProgress(state) || selectorRemoveUserInProgress(state)) return false;
  if (selectorPendingAnonymousReset(state)) {
    await succeed(dispatch(resetToFreshAnonymousAccount()));
    return true;
  }

  const account = authService.currentUser();
  const userId = selectorUser(state)?.userId;
  if (!userId && !account) return signInViewer();
  if (!userId && account) {
    const {uid, displayName, email} = account;
    await succeed(dispatch(createUser({userId: uid, displayName, email, isAnonymousCreate: true})));
    return true;
  }
  // While the app runs, a sign-in changes the account before the store; one that is simply gone was revoked.
  if ((isFirst || !account) && userId !== account?.uid) {
    const isInterrupted = account !== null && userId !== undefined;
    if (!isInterrupted || !(await returnToAccountBefore(userId))) leaveLostSession(account);
    return true;
  }
  if (userId && userId === account?.uid && !current.isLoaded) {
    await succeed(dispatch(getUser({userId})));
    current.isLoaded = authService.currentUser()?.uid === userId;
  }
  return false;
}

/** The store remembers a viewer who isn't signed in any more: nothing could be done in their name. */
function leaveLostSession(account: AuthUser | null) {
  dispatch(clearSessionState());
  dispatch(setLoggedIn(account !== null && account.providerIds.length > 0));
}

/** What fails because somebody else was signed in meanwhile is no failure: the next step is for them. */
async function succeed(request: Promise<{type: string; payload?: unknown} | undefined>) {
  const uid = authService.currentUser()?.uid;
  const end = await request;
  if (end?.type.endsWith('/rejected') && authService.currentUser()?.uid === uid)
    throw new Error(String(end.payload));
}
