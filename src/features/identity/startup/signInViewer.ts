import {AnalyticsModule} from '#/analytics/AnalyticsModule';
import {askForRemoteConfig} from '#/analytics/remoteConfig/initRemoteConfigWithDefaults';
import {isAndroidReinstallRestoreEnabled} from '#/analytics/remoteConfig/remoteConfigGetters';
import {ErrorIds} from '#/core/constants/ErrorIds';
import {isDeviceOnline} from '#/core/network/isDeviceOnline';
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

/** How often an online device asks for the configuration before it does without: a fresh account is for good. */
const CONFIG_REQUESTS = 3;
let failedRequests = 0;

async function requireAnotherRequest() {
  if (!(await isDeviceOnline()) || ++failedRequests < CONFIG_REQUESTS)
    throw new Error('No remote configuration yet');
}

/**
 * Brings back the account from before a reinstall, or starts a fresh one. Tells whether somebody is signed in
 * now: while an earlier account may be there, remote configuration first has to say what becomes of it.
 */
export async function signInViewer() {
  const state = getState();
  const isConfigured = selectorIsRemoteConfigInit(state);
  const hadUser = LocalStorage.getString(LocalStorageKeys.ANDROID_INSTALL_HAD_USER) !== undefined;
  const mayRestore = !selectorIsTestConfig(state) && !hadUser;

  const isKnown = mayRestore && isConfigured && (await askForRemoteConfig());
  if (mayRestore && !isKnown && !(await isRestoreSlotProvablyEmpty())) {
    if (!isConfigured) return false;
    // A start that had to go on without it calls it ready, too.
    await requireAnotherRequest();
  }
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
    // Its first event comes before the store knows of it.
    AnalyticsModule.getInstance().setUserId(uid);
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
