import {askForRemoteConfig} from '#/analytics/remoteConfig/initRemoteConfigWithDefaults';
import {isAndroidReinstallRestoreEnabled} from '#/analytics/remoteConfig/remoteConfigGetters';
import {isDeviceOnline} from '#/core/network/isDeviceOnline';
import {LocalStorage} from '#/core/storage/LocalStorage';
import {LocalStorageKeys} from '#/core/storage/LocalStorageKeys';
import {getState} from '#/core/store/appStore';
import {authService} from '#/platform/services';
import {selectorIsRemoteConfigInit} from '#/state/app/appSelectors';
import {selectorIsTestConfig} from '#/state/qa/cheatsSelectors';

import {ensureRestoreKeys} from '../restore/ensureRestoreKeys';
import {restoreEntries} from '../restore/restoreEntries';
import {isRestoreSlotProvablyEmpty} from '../restore/restoreSlot';
import {askForEarlierAccount} from './askForEarlierAccount';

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
    restoreEntries.unanswered.save('true');
  }
  if (!mayRestore || !isConfigured || !isAndroidReinstallRestoreEnabled()) {
    await authService.signInAnonymously();
    if (hadUser && isConfigured) void ensureRestoreKeys('after_sign_out');
    return true;
  }

  const answer = await askForEarlierAccount();
  if (answer === 'restored') return true;
  await authService.signInAnonymously();
  if (answer === 'miss') void ensureRestoreKeys('fresh_anon');
  return true;
}
