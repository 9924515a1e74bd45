import {ErrorIds} from '#/core/constants/ErrorIds';
import {storage} from '#/core/storage/storage';
import {createPersistHealth, ROOT_KEY} from '#/core/store/persistHealth';
import {type RootState} from '#/core/store/RootState';
import {fromTexts, hasCaches, toCacheText, toOwnText} from '#/core/store/storedState';
import {type CancelTimer, clock} from '#/platform/clock/clock';
import {crashReporter} from '#/platform/crashReporter/crashReporter';

import {slices} from './slices';

/** Changes come in bursts; writing after each of them would cost frames. */
const WRITE_PAUSE = 1000;

const cacheKey = (name: string) => `persist:${name}`;

const cachedNames = Object.entries(slices).flatMap(([name, slice]) =>
  hasCaches(slice as never) ? [name] : [],
);

/** Caches serve one viewer in one language; a launch that begins with others must not take them over. */
function toOwner({User, Language}: Partial<Pick<RootState, 'User' | 'Language'>>) {
  return `${User?.user?.userId} ${Language?.formerLanguage ?? Language?.language}|`;
}

/**
 * The persisted state on the device's key-value store: the root entry with what only this device knows, written
 * soon after a change, and for each slice with caches an entry of its own, written when the app is left.
 */
export function createStoreEntries() {
  const health = createPersistHealth();
  const writtenCaches = new Map<string, unknown>();
  let cacheOwner: string | undefined;
  let writtenText: string | undefined;
  let unwritten: RootState | undefined;
  let cancelWrite: CancelTimer | undefined;

  function removeCaches() {
    for (const name of cachedNames) storage.remove(cacheKey(name));
    writtenCaches.clear();
  }

  function writeRoot(state: RootState) {
    const text = toOwnText({...state}, slices);
    if (text === writtenText) return;
    try {
      storage.set(ROOT_KEY, text);
    } catch {
      // What servers hold can be read again; what the viewer did can't.
      removeCaches();
      storage.set(ROOT_KEY, text);
    }
    writtenText = text;
    health.onPersistWrite(ROOT_KEY);
  }

  function writeCache(name: string, state: RootState) {
    const sliceState = state[name as keyof typeof slices];
    if (writtenCaches.get(name) === sliceState) return;
    storage.remove(cacheKey(name));
    const text = toCacheText({...sliceState}, slices[name as keyof typeof slices] as never);
    storage.set(cacheKey(name), cacheOwner + text);
    writtenCaches.set(name, sliceState);
  }

  function attempt(write: () => void) {
    if (health.shouldSkipPersistWrite()) return;
    try {
      write();
    } catch (error) {
      crashReporter.recordError(error, ErrorIds.persistStateWriteFailed);
    }
  }

  function writePending() {
    cancelWrite?.();
    cancelWrite = undefined;
    const state = unwritten;
    unwritten = undefined;
    if (state) attempt(() => writeRoot(state));
  }

  return {
    read: () =>
      fromTexts(
        health.readPersistedItem(ROOT_KEY),
        (name, own) => {
          const [text, owner] = [health.readPersistedItem(cacheKey(name)), toOwner(own)];
          return text?.startsWith(owner) ? text.slice(owner.length) : undefined;
        },
        slices,
      ),
    writeSoon(state: RootState) {
      unwritten = state;
      cancelWrite ??= clock.after(WRITE_PAUSE, writePending);
    },
    writeAll(state: RootState) {
      unwritten = state;
      writePending();
      if (cacheOwner !== toOwner(state)) writtenCaches.clear();
      cacheOwner = toOwner(state);
      for (const name of cachedNames) attempt(() => writeCache(name, state));
    },
  };
}
