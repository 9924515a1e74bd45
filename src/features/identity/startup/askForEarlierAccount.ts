import {AnalyticsModule} from '#/analytics/AnalyticsModule';
import {ErrorIds} from '#/core/constants/ErrorIds';
import {dispatch, getState} from '#/core/store/appStore';
import {crashReporter} from '#/platform/crashReporter/crashReporter';
import {authService} from '#/platform/services';
import {selectorLoggedIn, selectorLoginInProgress} from '#/state/identity/authSelectors';
import {setLoggedIn, setLoginInProgress} from '#/state/identity/authSlice';
import {setOnboardingFinished} from '#/state/profile/userSlice';

import {getUser} from '../account/userDocument';
import {ensureRestoreKeys} from '../restore/ensureRestoreKeys';
import {restoreEntries} from '../restore/restoreEntries';
import {type RestoreOutcome, tryRestoreAndroidSession} from '../restore/tryRestoreAndroidSession';
import {enterAccount} from '../signIn/enterAccount';
import {getLoginMethod} from './getLoginMethod';

/** Brings back the account from before a reinstall. The question stays open until the service says yes or no. */
export async function askForEarlierAccount(): Promise<RestoreOutcome['status']> {
  restoreEntries.unanswered.save('true');
  const outcome = await tryRestoreAndroidSession();
  if (outcome.status === 'restored' && !(await enterRestoredAccount(outcome))) return 'unavailable';
  if (outcome.status !== 'unavailable') restoreEntries.unanswered.remove();
  return outcome.status;
}

async function enterRestoredAccount({uid, customToken}: RestoreOutcome & {status: 'restored'}) {
  // Whoever signs in by themselves is not to be led elsewhere.
  if (selectorLoginInProgress(getState()) || selectorLoggedIn(getState())) return false;
  dispatch(setLoginInProgress(true));
  try {
    const {user} = await enterAccount(async () => {
      const account = await authService.signInWithCustomToken(customToken);
      // Its first event comes before the store knows of it.
      AnalyticsModule.getInstance().setUserId(uid);
      return {user: account};
    });
    const hasProviders = user.providerIds.length > 0;
    // It replaces the secret that has just been used.
    void ensureRestoreKeys('after_restore');
    if (hasProviders) {
      dispatch(setLoggedIn(true));
      dispatch(setOnboardingFinished(true));
    }
    const loginMethod = hasProviders ? getLoginMethod(user) : 'anonymous';
    await dispatch(getUser({userId: uid, trackQuestionAnswered: true, loginMethod}));
    return true;
  } catch (error) {
    crashReporter.recordError(error, ErrorIds.androidSessionRestoreFailed);
    return false;
  } finally {
    dispatch(setLoginInProgress(false));
  }
}
