import {clock} from '#/platform/clock/clock';
import {crashReporter} from '#/platform/crashReporter/crashReporter';
import {createKeyValueStore, type KeyValueStore} from '#/platform/keyValueStore/keyValueStore';

import {type ErrorId, ErrorIds} from '../constants/ErrorIds';
import {storage} from '../storage/storage';

export const ROOT_KEY = 'persist:root';

const MARKER_KEY = 'root_persisted';
const PROBE_KEY = 'persist_health_probe';
const REPORT_DELAY = 2000;

type PersistHealth = 'healthy' | 'markRoot' | 'lost' | 'fresh' | 'unreadable';

let openedMarker: KeyValueStore | undefined;
const marker = () => (openedMarker ??= createKeyValueStore({id: 'persist_health'}));

function decidePersistHealth(
  isRootPresent: boolean,
  isMarkerSet: boolean,
  isWritable: () => boolean,
): PersistHealth {
  if (isRootPresent) return isMarkerSet ? 'healthy' : 'markRoot';
  if (!isWritable()) return 'unreadable';
  return isMarkerSet ? 'lost' : 'fresh';
}

function isStorageWritable() {
  const probe = String(clock.now());
  try {
    storage.set(PROBE_KEY, probe);
    const readBack = storage.getString(PROBE_KEY);
    storage.remove(PROBE_KEY);
    return readBack === probe;
  } catch {
    return false;
  }
}

/** Start-up has better things to do. */
function report(errorId: ErrorId, message: string, detail: string) {
  clock.after(REPORT_DELAY, () => {
    crashReporter.log(`persistHealth: ${detail}`);
    crashReporter.recordError(new Error(message), errorId);
  });
}

/**
 * Tells a lost or unwritable store from a new installation. A marker in a store of its own remembers that the
 * state was written once. Lives for one launch.
 */
export function createPersistHealth() {
  let isEvaluated = false;
  let areWritesSkipped = false;
  let isMarkerKnownSet = false;

  function guard(run: () => void) {
    try {
      run();
    } catch (error) {
      report(ErrorIds.persistHealthGuardFailed, String(error), 'guard disabled for this launch');
    }
  }

  function setMarker() {
    marker().set(MARKER_KEY, true);
    isMarkerKnownSet = true;
  }

  function evaluate() {
    const isRootPresent = storage.contains(ROOT_KEY);
    const isMarkerSet = marker().getBoolean(MARKER_KEY) === true;
    const keys = isRootPresent ? [] : storage.getAllKeys();
    switch (decidePersistHealth(isRootPresent, isMarkerSet, isStorageWritable)) {
      case 'healthy':
        isMarkerKnownSet = true;
        return;
      case 'markRoot':
        setMarker();
        return;
      case 'lost': {
        marker().remove(MARKER_KEY);
        const persistKeys = keys.filter(key => key.startsWith('persist:')).join() || 'none';
        const detail = `keys=${keys.length} persistKeys=${persistKeys}`;
        report(ErrorIds.persistHealthStateLostFailed, 'The persisted state was lost', detail);
        return;
      }
      case 'unreadable':
        areWritesSkipped = true;
        report(
          ErrorIds.persistHealthStorageUnreadableFailed,
          'Default MMKV instance is not writable, persist writes skipped',
          `marker=${isMarkerSet} keys=${keys.length}`,
        );
    }
  }

  function evaluateOnce() {
    if (isEvaluated) return;
    isEvaluated = true;
    guard(evaluate);
  }

  return {
    readPersistedItem(key: string) {
      evaluateOnce();
      try {
        return storage.getString(key);
      } catch (error) {
        report(ErrorIds.persistHealthReadFailed, String(error), `key=${key}`);
        return undefined;
      }
    },
    shouldSkipPersistWrite() {
      evaluateOnce();
      return areWritesSkipped;
    },
    onPersistWrite(key: string) {
      if (key !== ROOT_KEY || isMarkerKnownSet) return;
      isMarkerKnownSet = true;
      guard(() => {
        if (storage.contains(ROOT_KEY)) setMarker();
      });
    },
    /** For who removes the persisted state on purpose. */
    resetPersistHealthMarker() {
      isMarkerKnownSet = false;
      guard(() => marker().remove(MARKER_KEY));
    },
  };
}
