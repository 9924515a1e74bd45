import {type KeyValue} from '#/platform/keyValueStore/keyValueStore';

import {ErrorIds} from '../constants/ErrorIds';
import {attempt} from './attempt';
import {storage} from './storage';

// What servers said last, for starts without a network.
const DOWNLOAD_SWITCH = 'enable_video_download';

const save = (key: string, value: KeyValue) =>
  attempt(ErrorIds.offlineStorageSaveFailed, undefined, () => storage.set(key, value));

export const setLastServerTime = (time: number) => save('offline_last_server_time', time);

export const setDownloadEnabled = (isEnabled: boolean) => save(DOWNLOAD_SWITCH, isEnabled);

export const isDownloadEnabled = () =>
  attempt(ErrorIds.offlineStorageReadFailed, false, () => storage.getBoolean(DOWNLOAD_SWITCH) ?? false);
