import {ErrorIds} from '#/core/constants/ErrorIds';
import {storage} from '#/core/storage/storage';
import {crashReporter} from '#/platform/crashReporter/crashReporter';

const KEY = 'enable_video_download';

/** Keeps the remote switch of downloads for starts without a network. */
export function setDownloadEnabled(isEnabled: boolean) {
  try {
    storage.set(KEY, isEnabled);
  } catch (error) {
    crashReporter.recordError(error, ErrorIds.offlineStorageSaveFailed);
  }
}

export function isDownloadEnabled() {
  try {
    return storage.getBoolean(KEY) ?? false;
  } catch (error) {
    crashReporter.recordError(error, ErrorIds.offlineStorageReadFailed);
    return false;
  }
}
