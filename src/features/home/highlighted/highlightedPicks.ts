import {isOlderThan} from '#/core/clock/isOlderThan';
import {LocalStorage} from '#/core/storage/LocalStorage';

const KEYS = {
  watched: 'highlightedWatched',
  history: 'highlightedHistory',
  date: 'highlightedDate',
} as const;
/** After three days the next series has its turn. */
const TURN_HOURS = 71;

export type HighlightedPicks = {
  /** Series that were watched to their end, the last one first. */
  watched: readonly string[];
  /** Places in the list that have had their turn in this round, the current one first. */
  history: readonly number[];
  /** When the current one was set. */
  date?: string;
};

export const readHighlightedPicks = (): HighlightedPicks => ({
  watched: LocalStorage.getJson(KEYS.watched, Array.isArray) ?? [],
  history: LocalStorage.getJson(KEYS.history, Array.isArray) ?? [],
  date: LocalStorage.getString(KEYS.date),
});

export function saveHighlightedPicks({watched, history, date}: HighlightedPicks) {
  LocalStorage.saveToStorage(KEYS.watched, JSON.stringify(watched));
  LocalStorage.saveToStorage(KEYS.history, JSON.stringify(history));
  if (date) LocalStorage.saveToStorage(KEYS.date, date);
}

export const isAllWatched = ({watched}: HighlightedPicks, ids: readonly string[]) =>
  ids.every(id => watched.includes(id));

export const getHighlightedIndex = ({history}: HighlightedPicks) => history[0] ?? 0;

type Moment = {ids: readonly string[]; isPickFinished: boolean; now: number};

/** Whose turn it is by now. The same picks while nothing changes. */
export function turnHighlightedPicks(picks: HighlightedPicks, {ids, isPickFinished, now}: Moment) {
  const {watched, history} = picks;
  if (isAllWatched(picks, ids)) return picks;
  const date = new Date(now).toISOString();
  const pick = ids[getHighlightedIndex(picks)];
  const next = history.length >= ids.length ? [0] : [getHighlightedIndex(picks) + 1, ...history];

  if (history.length === 0) return {watched, history: [0], date};
  if (pick && isPickFinished)
    return {watched: [pick, ...watched.filter(id => id !== pick)], history: next, date};
  return !picks.date || isOlderThan(picks.date, now, TURN_HOURS) ? {watched, history: next, date} : picks;
}
