import {ErrorIds} from '#/core/constants/ErrorIds';
import {ONE_HOUR_IN_MS, ONE_SECOND_IN_MS} from '#/core/constants/time';
import {crashReporter} from '#/platform/crashReporter/crashReporter';
import {remoteConfigService} from '#/platform/services';

import {setDownloadEnabled} from './downloadSwitch';
import {remoteConfigDefaults} from './remoteConfigDefaults';
import {isVideoDownloadEnabled} from './remoteConfigGetters';

const settings = {minimumFetchIntervalMs: ONE_HOUR_IN_MS, fetchTimeoutMs: 10 * ONE_SECOND_IN_MS};

/** Without network the values of the last fetch stay in force, else the defaults. */
export async function initRemoteConfigWithDefaults() {
  await Promise.all([
    remoteConfigService.setDefaults(remoteConfigDefaults),
    remoteConfigService.setConfigSettings(settings),
  ]);
  try {
    await remoteConfigService.fetchAndActivate();
  } catch (error) {
    crashReporter.recordError(error, ErrorIds.remoteConfigFetchAndActivateFailed);
  }
  setDownloadEnabled(isVideoDownloadEnabled());
}

/** For testers: fetches at once, however fresh the values are. Fails without network. */
export async function forceRefreshRemoteConfig() {
  await remoteConfigService.setConfigSettings({...settings, minimumFetchIntervalMs: 0});
  try {
    await remoteConfigService.fetchAndActivate();
  } finally {
    await remoteConfigService.setConfigSettings(settings);
  }
}
