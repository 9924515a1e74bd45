import {crashReporter} from '#/platform/crashReporter/crashReporter';

import {ErrorIds} from '../constants/ErrorIds';
import {storage} from '../storage/storage';

/** For starts without a network. */
export function setLastServerTime(time: number) {
  try {
    storage.set('offline_last_server_time', time);
  } catch (error) {
    crashReporter.recordError(error, ErrorIds.offlineStorageSaveFailed);
  }
}
