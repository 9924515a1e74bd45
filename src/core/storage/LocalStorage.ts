import {type KeyValue} from '#/platform/keyValueStore/keyValueStore';
import {parseKept} from '#/platform/keyValueStore/parseKept';

import {ErrorIds} from '../constants/ErrorIds';
import {attempt} from './attempt';
import {keyOwners, type LocalStorageKey} from './LocalStorageKeys';
import {storage} from './storage';

/** Small values of this device. Never throws: a failed read looks like a missing value. */
export const LocalStorage = {
  saveToStorage: (key: LocalStorageKey, value: KeyValue) =>
    attempt(ErrorIds.localStorageSaveToStorageFailed, undefined, () => storage.set(key, value)),
  getString: (key: LocalStorageKey) =>
    attempt(ErrorIds.localStorageGetStringFailed, undefined, () => storage.getString(key)),
  getBoolean: (key: LocalStorageKey) =>
    attempt(ErrorIds.localStorageGetBooleanFailed, false, () => storage.getBoolean(key) ?? false),
  getNumber: (key: LocalStorageKey) =>
    attempt(ErrorIds.localStorageGetNumberFailed, undefined, () => storage.getNumber(key)),
  /** A structured value. One that is damaged, or that `isValid` doesn't know, counts as missing. */
  getJson<Value>(key: LocalStorageKey, isValid: (value: unknown) => value is Value): Value | undefined {
    const value = parseKept<unknown>(LocalStorage.getString(key));
    return isValid(value) ? value : undefined;
  },
  contains: (key: LocalStorageKey) =>
    attempt(ErrorIds.localStorageContainsFailed, false, () => storage.contains(key)),
  getAllKeys: () => attempt(ErrorIds.localStorageGetAllKeysFailed, [], () => storage.getAllKeys()),
  removeItemFromStorage: (key: LocalStorageKey) =>
    attempt(ErrorIds.localStorageRemoveItemFromStorageFailed, false, () => storage.remove(key)),
  /** The account is left, or another one takes its place. */
  removeViewersItems() {
    for (const [key, owner] of Object.entries(keyOwners))
      if (owner === 'viewer') LocalStorage.removeItemFromStorage(key as LocalStorageKey);
  },
  /** The persisted store goes too. */
  clearStorage: () => attempt(ErrorIds.localStorageClearStorageFailed, undefined, () => storage.clearAll()),
};
