import {quietly} from './quietly';

export const LEGACY_DEVICE_ID_RETRY_DELAYS_MS = [250, 500, 1000, 2000, 4000, 8000, 15000, 30000];

/** Asks until there is an id, once more after each delay. Tells whether one was found. */
export async function pollLegacyDeviceId(
  getId: () => string | undefined,
  apply: (id: string) => void,
  delays: readonly number[],
  sleep: (milliseconds: number) => Promise<void>,
): Promise<boolean> {
  for (const delay of [0, ...delays]) {
    if (delay) await sleep(delay);
    const id = quietly(getId);
    if (id) {
      apply(id);
      return true;
    }
  }
  return false;
}
