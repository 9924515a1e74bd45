import {ErrorIds} from '#/core/constants/ErrorIds';
import {storage} from '#/core/storage/storage';
import {createPersistHealth, ROOT_KEY} from '#/core/store/persistHealth';
import {stateToText, textToState} from '#/core/store/storedState';
import {type CancelTimer, clock} from '#/platform/clock/clock';
import {crashReporter} from '#/platform/crashReporter/crashReporter';

import {slices} from './slices';

/** Changes come in bursts; writing after each of them would cost frames. */
const WRITE_PAUSE = 1000;

/** The entry of the device's key-value store that holds the whole state. */
export function createRootEntry() {
  const health = createPersistHealth();
  let unwritten: Record<string, unknown> | undefined;
  let cancelWrite: CancelTimer | undefined;
  let isStorageFull = false;

  function write(state: Record<string, unknown>) {
    // What servers hold can be read again; what the viewer did can't.
    for (const withCaches of isStorageFull ? [false] : [true, false]) {
      try {
        storage.set(ROOT_KEY, stateToText(state, slices, {withCaches}));
        health.onPersistWrite(ROOT_KEY);
        return;
      } catch (error) {
        if (!isStorageFull) crashReporter.recordError(error, ErrorIds.persistStateWriteFailed);
        isStorageFull = true;
      }
    }
  }

  function writeNow() {
    cancelWrite?.();
    cancelWrite = undefined;
    if (unwritten && !health.shouldSkipPersistWrite()) write(unwritten);
    unwritten = undefined;
  }

  return {
    read: () => textToState(health.readPersistedItem(ROOT_KEY) ?? '{}', slices),
    writeSoon(state: Record<string, unknown>) {
      unwritten = state;
      cancelWrite ??= clock.after(WRITE_PAUSE, writeNow);
    },
    writeNow,
    remove() {
      unwritten = undefined;
      storage.remove(ROOT_KEY);
      health.resetPersistHealthMarker();
    },
  };
}
