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
import {createUser, getUser, updateUser} from '../account/userDocument';
import {finishLeaving} from '../moves/leaveGuest';
import {moveBelongings} from '../moves/moveBelongings';
import {restoreEntries} from '../restore/restoreEntries';
import {showAccount} from '../signIn/enterAccount';
import {signInViewer} from './signInViewer';

const FIRST_RETRY_DELAY_MS = 2 * ONE_SECOND_IN_MS;
const LONGEST_RETRY_DELAY_MS = 60 * ONE_SECOND_IN_MS;

// What is under way outlives a restart of the component tree: one account is signed in, whoever asks for it.
let isRunning = false;
let isAskedAgain = false;
let retryDelay = FIRST_RETRY_DELAY_MS;
let cancelRetry: CancelTimer | undefined;

/**
 * Another tab changes the account first, then what is stored, on which this one starts anew. Only when nothing comes is
 * it left to this one: an account that is simply gone was revoked.
 */
const STORING_MS = {signIn: 20 * ONE_SECOND_IN_MS, signOut: 3 * ONE_SECOND_IN_MS};

type Start = {
  isSessionChecked: boolean;
  isLoaded: boolean;
  /** Since when the store has had another viewer than the sign-in service. */
  differsSince?: number;
};

/** Belongs to one start of the component tree. */
let start: Start = {isSessionChecked: false, isLoaded: false};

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
    if (retryDelay === FIRST_RETRY_DELAY_MS)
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
  const state = getState();
  if (selectorLoginInProgress(state) || selectorRemoveUserInProgress(state)) return false;
  const current = start;
  const isFirst = !current.isSessionChecked;
  current.isSessionChecked = true;
  if (selectorPendingAnonymousReset(state)) {
    await succeed(dispatch(resetToFreshAnonymousAccount()));
    return true;
  }

  const account = authService.currentUser();
  if (isFirst && account) finishLeaving(account.uid);
  const userId = selectorUser(state)?.userId;
  if (!userId && !account) return signInViewer();
  if (!userId && account) {
    const {uid, displayName, email} = account;
    await succeed(dispatch(createUser({userId: uid, displayName, email, isAnonymousCreate: true})));
    return true;
  }
  if (userId !== account?.uid) {
    if (!isFirst && mayStillStore(current, account ? STORING_MS.signIn : STORING_MS.signOut)) return false;
    current.differsSince = undefined;
    current.isLoaded = false;
    if (account && isOwned(account)) {
      showAccount(account);
      dispatch(setLoggedIn(true));
    } else {
      // Nothing could be done in the name of a viewer who isn't signed in any more.
      dispatch(clearSessionState());
    }
    return true;
  }
  current.differsSince = undefined;
  if (account && !current.isLoaded) {
    await load(account);
    current.isLoaded = authService.currentUser()?.uid === userId;
    void moveBelongings();
  }
  return false;
}

function mayStillStore(current: Start, longestMs: number) {
  current.differsSince ??= clock.monotonicNow();
  const left = current.differsSince + longestMs - clock.monotonicNow();
  if (left > 0) clock.after(left, provideViewer);
  return left > 0;
}

/** Somebody can sign in to it again. One of the web site may have no provider; a guest who was restored has none. */
const isOwned = ({uid, isAnonymous, providerIds}: AuthUser) =>
  providerIds.length > 0 || (!isAnonymous && uid !== restoreEntries.restoredUid.read());

/** Also makes up for a sign-in that the app's end has cut off. */
async function load({uid: userId, email, providerIds}: AuthUser) {
  const hasProvider = providerIds.length > 0;
  if (hasProvider) dispatch(setLoggedIn(true));
  const end = await succeed(dispatch(getUser({userId})));
  if (hasProvider && email && getUser.fulfilled.match(end) && end.payload && !end.payload.email)
    void dispatch(updateUser({userId, email}));
}

/** What fails because somebody else was signed in meanwhile is no failure: the next step is for them. */
async function succeed(request: Promise<{type: string; payload?: unknown} | undefined>) {
  const uid = authService.currentUser()?.uid;
  const end = await request;
  if (end?.type.endsWith('/rejected') && authService.currentUser()?.uid === uid)
    throw new Error(String(end.payload));
  return end;
}
