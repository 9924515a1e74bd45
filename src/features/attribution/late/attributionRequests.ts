import {ONE_SECOND_IN_MS} from '#/core/constants/time';
import {LocalStorage} from '#/core/storage/LocalStorage';
import {type LocalStorageKey} from '#/core/storage/LocalStorageKeys';
import {clock} from '#/platform/clock/clock';

import {ATTRIBUTION_STORAGE_KEYS as KEYS} from '../attributionData';

const ATTRIBUTION_FETCH = {
  MAX_FETCH_COUNT: 20,
  THREE_DAYS_IN_SECONDS: 259_200,
  SESSION_TIMEOUT_SECONDS: 1_800,
};

const read = (key: LocalStorageKey) => LocalStorage.getNumber(key) ?? 0;

/**
 * The first answers may come whenever they are asked for; then, for three days after the install, one in each
 * half an hour. Undefined: not now. Otherwise to be called with the answer.
 */
export function allowAttributionRequest() {
  const {MAX_FETCH_COUNT, THREE_DAYS_IN_SECONDS, SESSION_TIMEOUT_SECONDS} = ATTRIBUTION_FETCH;
  const now = Math.floor(clock.now() / ONE_SECOND_IN_MS);
  const start = read(KEYS.ATTR_SESSION_START_TIME);
  const check = read(KEYS.ATTR_SESSION_CHECK_TIME);
  const isOver = (since: number) => since === 0 || now - since > SESSION_TIMEOUT_SECONDS;
  const isNewSession = isOver(start) || isOver(check);
  if (isNewSession) {
    LocalStorage.saveToStorage(KEYS.ATTR_SESSION_START_TIME, now);
    LocalStorage.saveToStorage(KEYS.ATTR_SESSION_CHECK_TIME, 0);
  }

  const count = read(KEYS.ATTR_FETCHED_COUNT);
  if (count < MAX_FETCH_COUNT) return () => LocalStorage.saveToStorage(KEYS.ATTR_FETCHED_COUNT, count + 1);
  const installDate = LocalStorage.getNumber(KEYS.INSTALL_DATE) ?? now;
  const isAsked = !isNewSession && check >= start;
  if (isAsked || now - installDate >= THREE_DAYS_IN_SECONDS) return undefined;
  return () => LocalStorage.saveToStorage(KEYS.ATTR_SESSION_CHECK_TIME, now);
}
