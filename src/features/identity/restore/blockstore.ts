import {ONE_SECOND_IN_MS} from '#/core/constants/time';
import {blockStore} from '#/platform/blockStore/blockStore';
import {within} from '#/platform/clock/within';

const LONGEST_WAIT_MS = 2 * ONE_SECOND_IN_MS;
/** Before a second attempt. */
export const RETRY_PAUSE_MS = 300;

export type BlockstoreRead = {ok: true; value: string | null} | {ok: false};

/** A store that doesn't answer isn't an empty one; a missing store is. */
export async function blockstoreRetrieve(key: string): Promise<BlockstoreRead> {
  if (!blockStore) return {ok: true, value: null};
  try {
    const value = await within(LONGEST_WAIT_MS, blockStore.retrieve(key));
    return value === undefined ? {ok: false} : {ok: true, value};
  } catch {
    return {ok: false};
  }
}

/** True when the entry goes to the backup too, null when it wasn't written. */
export async function blockstoreStore(key: string, value: string) {
  try {
    return (blockStore && (await within(LONGEST_WAIT_MS, blockStore.store(key, value)))) ?? null;
  } catch {
    return null;
  }
}

export async function blockstoreDelete(key: string) {
  try {
    return (blockStore && (await within(LONGEST_WAIT_MS, blockStore.delete(key)))) ?? false;
  } catch {
    return false;
  }
}
