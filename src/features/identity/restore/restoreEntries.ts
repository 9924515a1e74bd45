import {LocalStorage} from '#/core/storage/LocalStorage';
import {type LocalStorageKey, LocalStorageKeys} from '#/core/storage/LocalStorageKeys';

import {fingerprintOf, type RestorePayload} from './restoreSlot';

const entry = (key: LocalStorageKey) => ({
  read: () => LocalStorage.getString(key),
  save: (value: string) => LocalStorage.saveToStorage(key, value),
  remove: () => void LocalStorage.removeItemFromStorage(key),
});

/** What this installation knows of the restore slot. The first three hold a payload's fingerprint. */
export const restoreEntries = {
  /** Being registered and written: until that is done the slot counts as unconfirmed. */
  pending: entry(LocalStorageKeys.ANDROID_RESTORE_PENDING),
  /** Known to the server and written to the slot. */
  confirmed: entry(LocalStorageKeys.ANDROID_RESTORE_CONFIRMED),
  /** Declined by the server: the slot is to be replaced. */
  dead: entry('androidRestoreDeadV1'),
  /** The account that was restored here. */
  restoredUid: entry('androidRestoredUidV1'),
  /** Nobody has said yet whether the account from before the reinstall comes back. The text "true". */
  unanswered: entry('androidRestoreUnansweredV1'),
};

const UNFINISHED_CLEARS = 'androidRestoreUnfinishedClearsV1';
const unfinishedClears = entry(UNFINISHED_CLEARS);

/** Accounts whose slot is still to be cleared, oldest first. */
export const readUnfinishedClears = (): string[] =>
  LocalStorage.getJson(UNFINISHED_CLEARS, Array.isArray) ?? [];

export function saveUnfinishedClears(uids: readonly string[]) {
  if (uids.length) unfinishedClears.save(JSON.stringify(uids));
  else unfinishedClears.remove();
}

export const hasRestoreEntries = () =>
  [...Object.values(restoreEntries), unfinishedClears].some(({read}) => read() !== undefined);

export const isDeadPayload = (payload: RestorePayload) =>
  restoreEntries.dead.read() === fingerprintOf(payload);
