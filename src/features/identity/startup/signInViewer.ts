import {isAndroidReinstallRestoreEnabled} from '#/analytics/remoteConfig/remoteConfigGetters';
import {ErrorIds} from '#/core/constants/ErrorIds';
import {LocalStorage} from '#/core/storage/LocalStorage';
import {LocalStorageKeys} from '#/core/storage/LocalStorageKeys';
import {dispatch, getState} from '#/core/store/appStore';
import {crashReporter} from '#/platform/crashReporter/crashReporter';
import {authService} from '#/platform/services';
import {selectorIsRemoteConfigInit} from '#/state/app/appSelectors';
import {setLoggedIn} from '#/state/identity/authSlice';
import {setOnboardingFinished} from '#/state/profile/userSlice';
import {selectorIsTestConfig} from '#/state/qa/cheatsSelectors';

import {getUser} from '../account/userDocument';
import {ensureRestoreKeys} from '../restore/ensureRestoreKeys';
import {isRestoreSlotProvablyEmpty} from '../restore/restoreSlot';
import {type RestoreOutcome, tryRestoreAndroidSession} from '../restore/tryRestoreAndroidSession';
import {getLoginMethod} from './getLoginMethod';

/**
 * Brings back the account from before a reinstall, or starts a fresh one. Tells whether somebody is signed in
 * now: while an earlier account may be there, remote configuration first has to say what becomes of it.
 */
export async function signInViewer() {
  const state = getState();
  const isConfigured = selectorIsRemoteConfigInit(state);
  const hadUser = LocalStorage.getString(LocalStorageKeys.ANDROID_INSTALL_HAD_USER) !== undefined;
  const mayRestore = !selectorIsTestConfig(state) && !hadUser;

  if (mayRestore && !isConfigured && !(await isRestoreSlotProvablyEmpty())) return false;
  if (!mayRestore || !isConfigured || !isAndroidReinstallRestoreEnabled()) {
    await authService.signInAnonymously();
    if (hadUser && isConfigured) void ensureRestoreKeys('after_sign_out');
    return true;
  }

  const outcome = await tryRestoreAndroidSession();
  if (outcome.status === 'restored' && (await enterRestoredAccount(outcome))) return true;
  await authService.signInAnonymously();
  if (outcome.status === 'miss') void ensureRestoreKeys('fresh_anon');
  return true;
}

async function enterRestoredAccount({uid, customToken}: RestoreOutcome & {status: 'restored'}) {
  try {
    const account = await authService.signInWithCustomToken(customToken);
    const hasProviders = account.providerIds.length > 0;
    // It replaces the secret that has just been used.
    void ensureRestoreKeys('after_restore');
    if (hasProviders) {
      dispatch(setLoggedIn(true));
      dispatch(setOnboardingFinished(true));
    }
    const loginMethod = hasProviders ? getLoginMethod(account) : 'anonymous';
    await dispatch(getUser({userId: uid, trackQuestionAnswered: true, loginMethod}));
    return true;
  } catch (error) {
    crashReporter.recordError(error, ErrorIds.androidSessionRestoreFailed);
    return false;
  }
}
