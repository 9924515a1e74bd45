import {type KeyValue} from '#/platform/keyValueStore/keyValueStore';

import {ErrorIds} from '../constants/ErrorIds';
import {attempt} from './attempt';
import {storage} from './storage';

/** Small values of this device. Never throws: a failed read looks like a missing value. */
export const LocalStorage = {
  saveToStorage: (key: string, value: KeyValue) =>
    attempt(ErrorIds.localStorageSaveToStorageFailed, undefined, () => storage.set(key, value)),
  getString: (key: string) =>
    attempt(ErrorIds.localStorageGetStringFailed, undefined, () => storage.getString(key)),
  getBoolean: (key: string) =>
    attempt(ErrorIds.localStorageGetBooleanFailed, false, () => storage.getBoolean(key) ?? false),
  getNumber: (key: string) =>
    attempt(ErrorIds.localStorageGetNumberFailed, undefined, () => storage.getNumber(key)),
  contains: (key: string) => attempt(ErrorIds.localStorageContainsFailed, false, () => storage.contains(key)),
  getAllKeys: () => attempt(ErrorIds.localStorageGetAllKeysFailed, [], () => storage.getAllKeys()),
  removeItemFromStorage: (key: string) =>
    attempt(ErrorIds.localStorageRemoveItemFromStorageFailed, false, () => storage.remove(key)),
  /** The persisted store goes too. */
  clearStorage: () => attempt(ErrorIds.localStorageClearStorageFailed, undefined, () => storage.clearAll()),
};
