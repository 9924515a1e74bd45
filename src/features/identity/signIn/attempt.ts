import i18next from 'i18next';

import {type ErrorId} from '#/core/constants/ErrorIds';
import {dispatch, getState} from '#/core/store/appStore';
import {showSystemAlert} from '#/platform/alert/systemAlert';
import {crashReporter} from '#/platform/crashReporter/crashReporter';
import {selectorLoginInProgress} from '#/state/identity/authSelectors';
import {setCredTemp, setLoggedIn, setLoginInProgress} from '#/state/identity/authSlice';

import {leaveSignIn} from './leaveSignIn';
import {isSignedIn, type SignInOutcome} from './SignInOutcome';

/** The screen that a sign-in is started from. */
export type SignInPlace = {place?: string; fromOnboarding?: boolean};

export type OnSignedIn = () => void;

/**
 * One attempt at a time. Success closes the sign-in screens before `onSignedIn` hears of it. Onboarding goes on by
 * itself: there it isn't called.
 */
export async function attempt(
  {fromOnboarding}: SignInPlace,
  onSignedIn: OnSignedIn | undefined,
  run: () => Promise<SignInOutcome>,
): Promise<SignInOutcome> {
  if (selectorLoginInProgress(getState())) return {kind: 'cancelled'};
  dispatch(setLoginInProgress(true));
  try {
    const outcome = await run();
    if (!isSignedIn(outcome)) return outcome;
    dispatch(setLoggedIn(true));
    dispatch(setCredTemp(null));
    leaveSignIn(fromOnboarding);
    if (!fromOnboarding) onSignedIn?.();
    return outcome;
  } finally {
    dispatch(setLoginInProgress(false));
  }
}

export const showErrorAlert = () =>
  void showSystemAlert({title: i18next.t('error'), message: i18next.t('somethingWentWrong')});

export function fail(error: unknown, errorId: ErrorId): SignInOutcome {
  crashReporter.recordError(error, errorId);
  showErrorAlert();
  return {kind: 'failed'};
}

export const textOf = (error: unknown) => (error instanceof Error ? error.message : String(error));
