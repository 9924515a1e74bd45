import {crashReporter} from '#/platform/crashReporter/crashReporter';
import {type KeyValue} from '#/platform/keyValueStore/keyValueStore';

import {type ErrorId, ErrorIds} from '../constants/ErrorIds';
import {storage} from './storage';

function attempt<Result>(errorId: ErrorId, whenFailed: Result, operation: () => Result): Result {
  try {
    return operation();
  } catch (error) {
    crashReporter.recordError(error, errorId);
    return whenFailed;
  }
}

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
