import {isPlainObject} from '#/core/isPlainObject';
import {LocalStorage} from '#/core/storage/LocalStorage';

const KEY = 'exploreFreezeSessionsV1';
/** Visits that are remembered. */
export const EXPLORE_FREEZE_SESSIONS = 4;

type ExploreFreezeState = {
  /** The latest visit; empty before the first one. */
  lastExploreOpenId: string;
  /** The series watched in each visit, the newest visit first. */
  sessions: string[][];
  /** Of all clips watched so far. */
  shownVideoIds: string[];
};

export const uniqueIds = (ids: readonly string[]) => [...new Set(ids)].filter(Boolean);

const toIds = (value: unknown) =>
  Array.isArray(value) ? uniqueIds(value.filter(id => typeof id === 'string')) : [];
const toText = (value: unknown) => (typeof value === 'string' ? value : undefined);

/** Earlier versions of the app kept two visits, under other names. */
function readOldSessions(stored: Record<string, unknown>) {
  const current = stored.currentExploreSessionSeriesIds ?? stored.currentSessionSeriesIds;
  const previous = stored.previousExploreSessionSeriesIds ?? stored.previousSessionSeriesIds;
  return [toIds(current), toIds(previous)].filter(({length}) => length > 0);
}

function read(): ExploreFreezeState {
  const stored = LocalStorage.getJson(KEY, isPlainObject) ?? {};
  const sessions = Array.isArray(stored.sessions) ? stored.sessions.map(toIds) : [];
  return {
    lastExploreOpenId: toText(stored.lastExploreOpenId) ?? toText(stored.lastExploreOpenRuntimeId) ?? '',
    sessions: (sessions.length > 0 ? sessions : readOldSessions(stored)).slice(0, EXPLORE_FREEZE_SESSIONS),
    shownVideoIds: toIds(stored.shownVideoIds ?? stored.currentSessionVideoIds),
  };
}

const write = (state: ExploreFreezeState) => LocalStorage.saveToStorage(KEY, JSON.stringify(state));

/** Begins another visit of the feed. */
export function startExploreFreezeSession(openId: string) {
  const state = read();
  if (!openId || openId === state.lastExploreOpenId) return;
  const sessions = [[], ...state.sessions].slice(0, EXPLORE_FREEZE_SESSIONS);
  write({...state, lastExploreOpenId: openId, sessions});
}

export function addWatchedExploreSeriesIds(ids: readonly string[] = []) {
  const state = read();
  if (ids.length === 0 || !state.lastExploreOpenId) return;
  const [newest = [], ...older] = state.sessions;
  write({...state, sessions: [uniqueIds([...newest, ...ids]), ...older]});
}

export function addWatchedExploreVideoIds(ids: readonly string[] = []) {
  const state = read();
  if (ids.length === 0 || !state.lastExploreOpenId) return;
  write({...state, shownVideoIds: uniqueIds([...state.shownVideoIds, ...ids])});
}

export const getExploreFrozenSeriesIds = (sessionCount = EXPLORE_FREEZE_SESSIONS) =>
  uniqueIds(read().sessions.slice(0, Math.max(1, sessionCount)).flat());

export const getExploreSeenVideoIds = () => read().shownVideoIds;
