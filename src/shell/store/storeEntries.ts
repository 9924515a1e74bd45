import {ErrorIds} from '#/core/constants/ErrorIds';
import {storage} from '#/core/storage/storage';
import {createPersistHealth, ROOT_KEY} from '#/core/store/persistHealth';
import {type RootState} from '#/core/store/RootState';
import {findNews, fromTexts, hasCaches, parseUserId, toCacheText, toOwnText} from '#/core/store/storedState';
import {type CancelTimer, clock} from '#/platform/clock/clock';
import {crashReporter} from '#/platform/crashReporter/crashReporter';
import {deviceFacts} from '#/platform/device/deviceFacts';
import {otherWindows} from '#/platform/window/otherWindows';

import {slices} from './slices';

/** Changes come in bursts; writing after each of them would cost frames. */
const WRITE_PAUSE = 1000;

const cacheKey = (name: string) => `persist:${name}`;

const cachedNames = Object.entries(slices).flatMap(([name, slice]) =>
  hasCaches(slice as never) ? [name] : [],
);

/**
 * Caches serve one viewer in one language and one version of the app, which may want them in another shape; a launch
 * that begins with others must not take them over.
 */
function toOwner({User, Language}: Partial<Pick<RootState, 'User' | 'Language'>>) {
  const {appVersion, appBuild} = deviceFacts;
  const language = Language?.formerLanguage ?? Language?.language;
  return `${User?.user?.userId} ${language} ${appVersion} ${appBuild}|`;
}

type RunningStore = {
  getState(): RootState;
  /** Another window of the app has changed these slices. */
  takeIn(news: Partial<RootState>): void;
};

/**
 * The persisted state on the device's key-value store: the root entry with what only this device knows, written
 * soon after a change, and for each slice with caches an entry of its own, written when the app is left.
 */
export function createStoreEntries() {
  const health = createPersistHealth();
  const writtenCaches = new Map<string, unknown>();
  let cacheOwner: string | undefined;
  /** The root entry as this window last met it. */
  let storedText: string | undefined;
  /** This window's own state at that time. */
  let writtenText: string | undefined;
  let cancelWrite: CancelTimer | undefined;
  /** Another window has signed somebody else in. */
  let isReplaced = false;
  let store: RunningStore;

  function removeCaches() {
    for (const name of cachedNames) storage.remove(cacheKey(name));
    writtenCaches.clear();
  }

  const getOwnText = () => toOwnText({...store.getState()}, slices);

  /** Takes in what another window has stored, unless it is another viewer's: they must never mix. */
  function catchUp() {
    const text = storage.getString(ROOT_KEY);
    if (text === undefined || text === storedText || isReplaced) return;
    const knownUserId = parseUserId(storedText);
    // Who has just signed in here replaces whoever is there.
    if (store.getState().User.user?.userId !== knownUserId) return;
    isReplaced = parseUserId(text) !== knownUserId;
    if (isReplaced) return otherWindows.joinThem();
    const hasChanged = getOwnText() !== writtenText;
    const news = findNews({...store.getState()}, slices, text, storedText);
    storedText = text;
    store.takeIn(news);
    writtenText = hasChanged ? undefined : getOwnText();
  }

  function writeRoot() {
    const text = getOwnText();
    if (text === writtenText) return;
    try {
      storage.set(ROOT_KEY, text);
    } catch {
      // What servers hold can be read again; what the viewer did can't.
      removeCaches();
      storage.set(ROOT_KEY, text);
    }
    storedText = text;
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

  function writeNow() {
    cancelWrite?.();
    cancelWrite = undefined;
    attempt(() => {
      catchUp();
      if (!isReplaced) writeRoot();
    });
  }

  return {
    read() {
      storedText = health.readPersistedItem(ROOT_KEY);
      return fromTexts(
        storedText,
        (name, own) => {
          const [text, owner] = [health.readPersistedItem(cacheKey(name)), toOwner(own)];
          return text?.startsWith(owner) ? text.slice(owner.length) : undefined;
        },
        slices,
      );
    },
    follow(running: RunningStore) {
      store = running;
      otherWindows.onWrite(key => {
        if (key === ROOT_KEY) attempt(catchUp);
      });
    },
    writeNow,
    writeSoon() {
      cancelWrite ??= clock.after(WRITE_PAUSE, writeNow);
    },
    writeAll() {
      writeNow();
      if (isReplaced) return;
      const state = store.getState();
      if (cacheOwner !== toOwner(state)) writtenCaches.clear();
      cacheOwner = toOwner(state);
      for (const name of cachedNames) attempt(() => writeCache(name, state));
    },
  };
}
