import {AnalyticsModule} from '#/analytics/AnalyticsModule';
import {ErrorIds} from '#/core/constants/ErrorIds';
import {dispatch, getState} from '#/core/store/appStore';
import {AuthError} from '#/platform/auth/AuthService';
import {crashReporter} from '#/platform/crashReporter/crashReporter';
import {hapticFeedbackLight} from '#/platform/haptics/hapticFeedback';
import {authService} from '#/platform/services';
import {selectorLoginInProgress} from '#/state/identity/authSelectors';
import {setLoginInProgress} from '#/state/identity/authSlice';

import {attempt, fail, type OnSignedIn, showErrorAlert, type SignInPlace, textOf} from './attempt';
import {enterAccount} from './enterAccount';
import {linkHeldCredential} from './linkHeldCredential';
import {onSignInSuccess, onSignUpSuccess} from './onSignInSuccess';

const WRONG_CREDENTIALS = [
  'auth/invalid-credential',
  'auth/wrong-password',
  'auth/invalid-email',
  'auth/user-not-found',
];

const codeOf = (error: unknown) => (error instanceof AuthError ? error.code : undefined);

export const handleEmailLogin = (
  screen: SignInPlace,
  email: string,
  password: string,
  onSignedIn?: OnSignedIn,
) =>
  attempt(screen, onSignedIn, async () => {
    const {place} = screen;
    const id = 'Login with email';
    try {
      const entry = await enterAccount(() =>
        authService.signInWithCredential({providerId: 'password', email, password}),
      );
      await linkHeldCredential(entry.user);
      await onSignInSuccess(entry, id, place);
      return {kind: entry.kind};
    } catch (error) {
      AnalyticsModule.getInstance().logEvent('question_answered', {
        place,
        id,
        option: 'failed',
        type: 'Login',
        user_email: email,
        error: textOf(error),
      });
      return WRONG_CREDENTIALS.includes(codeOf(error) ?? '')
        ? {kind: 'refused', reason: 'wrongCredentials'}
        : fail(error, ErrorIds.useSocialSignInHandleEmailLoginFailed);
    }
  });

/** The anonymous account gets an e-mail and a password: everything it holds stays where it is. */
export function handleSignUpWithEmail(
  screen: SignInPlace,
  email: string,
  password: string,
  /** When the viewer asked for it, in ms since 1970. */
  createdAt: number,
  onSignedIn?: OnSignedIn,
) {
  hapticFeedbackLight();
  return attempt(screen, onSignedIn, async () => {
    const {place} = screen;
    try {
      const linked = await authService.linkWithCredential({providerId: 'password', email, password});
      await linkHeldCredential(linked.user);
      await onSignUpSuccess({kind: 'kept', ...linked}, createdAt, place);
      return {kind: 'kept'};
    } catch (error) {
      AnalyticsModule.getInstance().logEvent('sign_up_fail', {
        place,
        id: 'Sign Up',
        type: 'Sign Up',
        error: textOf(error),
        user_email: email,
      });
      const errorId = ErrorIds.useSocialSignInHandleSignUpWithEmailFailed;
      if (codeOf(error) !== 'auth/email-already-in-use') return fail(error, errorId);
      crashReporter.recordError(error, errorId);
      return {kind: 'refused', reason: 'emailInUse'};
    }
  });
}

/** Nothing when the service didn't tell: that is no reason to take the e-mail for a new one. */
export async function handleCheckUserEmailExists(email: string, isSilent = false) {
  const isAlone = !isSilent && !selectorLoginInProgress(getState());
  if (isAlone) dispatch(setLoginInProgress(true));
  try {
    const [provider = ''] = await authService.fetchSignInMethodsForEmail(email);
    return {isExists: provider !== '', provider};
  } catch (error) {
    crashReporter.recordError(error, ErrorIds.useSocialSignInHandleCheckUserEmailExistsFailed);
    if (!isSilent) showErrorAlert();
    return undefined;
  } finally {
    if (isAlone) dispatch(setLoginInProgress(false));
  }
}
