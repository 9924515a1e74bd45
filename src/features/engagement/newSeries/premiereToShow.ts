import {isPlainObject} from '#/core/isPlainObject';
import {type SeriesRecord} from '#/core/records/SeriesRecord';
import {LocalStorage} from '#/core/storage/LocalStorage';
import {LocalStorageKeys} from '#/core/storage/LocalStorageKeys';
import {type RootState} from '#/core/store/RootState';
import {getServerNow} from '#/state/app/getServerNow';
import {selectorLastTwoMonthsSeriesByLikes} from '#/state/catalogue/latestSeriesSelectors';
import {selectorStartedSeriesIds} from '#/state/library/watchHistorySelectors';

export const NEW_SERIES_MAX_SHOWS_PER_SERIES = 3;

/** How often each series was recommended. */
type ShowCounts = Partial<Record<string, number>>;

const isCounts = (value: unknown): value is ShowCounts => isPlainObject(value);
const readCounts = () => LocalStorage.getJson(LocalStorageKeys.NEW_SERIES_MODAL_SHOW_COUNTS, isCounts) ?? {};

/** The next of the new series, the most liked first, that the viewer hasn't started. They take turns. */
export function selectPremiereToShow(state: RootState): SeriesRecord | undefined {
  const candidates = selectorLastTwoMonthsSeriesByLikes(state);
  if (!candidates.length) return undefined;
  const started = new Set(selectorStartedSeriesIds(state));
  const counts = readCounts();
  const eligible = candidates.filter(
    ({videoId}) => !started.has(videoId) && (counts[videoId] ?? 0) < NEW_SERIES_MAX_SHOWS_PER_SERIES,
  );
  const last = LocalStorage.getString(LocalStorageKeys.LAST_PREMIERE_SHOWN_ID);
  return eligible[eligible.findIndex(({videoId}) => videoId === last) + 1] ?? eligible[0];
}

/** The same day brings no other. */
export function rememberPremiere({videoId}: SeriesRecord, state: RootState) {
  const counts = readCounts();
  LocalStorage.saveToStorage(
    LocalStorageKeys.NEW_SERIES_MODAL_SHOW_COUNTS,
    JSON.stringify({...counts, [videoId]: (counts[videoId] ?? 0) + 1}),
  );
  LocalStorage.saveToStorage(LocalStorageKeys.LAST_PREMIERE_SHOWN_ID, videoId);
  LocalStorage.saveToStorage(
    LocalStorageKeys.LAST_TIME_NEW_SERIES_MODAL_SHOWN,
    new Date(getServerNow(state)).getDate(),
  );
}
