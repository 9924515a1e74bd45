import {ErrorIds} from '#/core/constants/ErrorIds';
import {ONE_HOUR_IN_MS, ONE_SECOND_IN_MS} from '#/core/constants/time';
import {tryLater} from '#/core/network/tryLater';
import {setDownloadEnabled} from '#/core/storage/offlineStorage';
import {type CancelTimer} from '#/platform/clock/clock';
import {crashReporter} from '#/platform/crashReporter/crashReporter';
import {remoteConfigService} from '#/platform/services';
import {createSignal} from '#/platform/signal';

import {readAllConfigTexts} from './readAllConfigTexts';
import {remoteConfigDefaults} from './remoteConfigDefaults';
import {isVideoDownloadEnabled} from './remoteConfigGetters';

const settings = {minimumFetchIntervalMs: ONE_HOUR_IN_MS, fetchTimeoutMs: 10 * ONE_SECOND_IN_MS};

let isFetched = false;
/** In a row. */
let failures = 0;
let cancelNextTry: CancelTimer | undefined;
const cameLate = createSignal();

/** Tells when a fetch has changed the values after the start had to go on without it. */
export const onLateRemoteConfig = cameLate.subscribe;

/** Before the server has answered in this start, what is switched off may yet come. */
export const hasRemoteConfigAnswered = () => isFetched;

/**
 * Without network the values of the last fetch stay in force, else the defaults; the server is asked again until it
 * has answered.
 */
export async function initRemoteConfigWithDefaults() {
  isFetched = false;
  failures = 0;
  await Promise.all([
    remoteConfigService.setDefaults(remoteConfigDefaults),
    remoteConfigService.setConfigSettings(settings),
  ]);
  await fetchValues();
}

/** Asks the server at once if it hasn't answered in this start. Tells whether it has by now. */
export const askForRemoteConfig = async () => isFetched || fetchValues();

async function fetchValues(): Promise<boolean> {
  cancelNextTry?.();
  const readValues = () => JSON.stringify(readAllConfigTexts());
  const before = readValues();
  try {
    await remoteConfigService.fetchAndActivate();
  } catch (error) {
    failures++;
    if (failures === 1) crashReporter.recordError(error, ErrorIds.remoteConfigFetchAndActivateFailed);
    cancelNextTry?.();
    cancelNextTry = tryLater(failures, () => void fetchValues());
    return false;
  }
  isFetched = true;
  setDownloadEnabled(isVideoDownloadEnabled());
  if (readValues() !== before) cameLate.emit();
  return true;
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
