import {ONE_DAY_IN_MS} from '#/core/constants/time';
import {LocalStorage} from '#/core/storage/LocalStorage';
import {clock} from '#/platform/clock/clock';

const KEY = 'afDeferredNavSeriesIds';
const KEPT_ENTRIES = 50;
const LIFE_MS = 30 * ONE_DAY_IN_MS;

type Source = 'deferred' | 'live';

/** A series or a personal collection that a link has opened. */
type DeferredNavEntry = {id: string; source: Source; ts: number};

/** Oldest first. */
const readEntries = (): DeferredNavEntry[] => LocalStorage.getJson(KEY, Array.isArray)?.filter(isValid) ?? [];

function isValid(entry: Partial<DeferredNavEntry> | null): entry is DeferredNavEntry {
  return typeof entry?.id === 'string' && typeof entry.ts === 'number' && clock.now() - entry.ts < LIFE_MS;
}

/** Remembers that a link's target was opened, so that a deferred link that is told again doesn't open it twice. */
export function markDeferredNavConsumed(id: string, source: Source) {
  const others = readEntries().filter(entry => entry.id !== id);
  const entries: DeferredNavEntry[] = [...others, {id, source, ts: clock.now()}];
  LocalStorage.saveToStorage(KEY, JSON.stringify(entries.slice(-KEPT_ENTRIES)));
}

export function getDeferredNavConsumption(id: string) {
  const entry = readEntries().find(each => each.id === id);
  return entry && {source: entry.source ?? 'deferred', ts: entry.ts};
}

export const getLastOpenedTarget = () => readEntries().at(-1)?.id;

/** A link that is opened in the running app counts every time. */
export function isDeferredRedirectConsumed(id: string, isDeferred: boolean, clickTimestamp?: number | null) {
  const consumption = isDeferred ? getDeferredNavConsumption(id) : undefined;
  if (!consumption) return false;
  return clickTimestamp ? clickTimestamp <= consumption.ts : consumption.source === 'deferred';
}
