import {type EpisodeListEntry} from '#/core/records/EpisodeRecord';
import {LocalStorage} from '#/core/storage/LocalStorage';
import {type RootState} from '#/core/store/RootState';
import {selectorWatchHistoryById} from '#/state/library/watchHistorySelectors';
import {selectorUser} from '#/state/profile/userSelectors';

const STORAGE_KEY = 'lastPlace';

type LastPlace = {
  seriesId: string;
  chapterId: string;
  episodeNumber: number;
  /** In seconds. */
  position: number;
  userId?: string;
  /** The history's entry of the series at that time. Any later one counts for more. */
  knownEntry?: string;
};

const findEntry = (state: RootState, seriesId: string) =>
  selectorWatchHistoryById(state, seriesId)?.updatedAt;

/**
 * Notes on the device where the viewer is. The history learns that only when an episode pauses or ends, which a crash
 * or a closed page doesn't wait for.
 */
export function noteLastPlace(
  state: RootState,
  seriesId: string,
  {chapterId, position: episodeNumber}: EpisodeListEntry,
  position: number,
) {
  const [userId, knownEntry] = [selectorUser(state)?.userId, findEntry(state, seriesId)];
  const place: LastPlace = {seriesId, chapterId, episodeNumber, position, userId, knownEntry};
  LocalStorage.saveToStorage(STORAGE_KEY, JSON.stringify(place));
}

export const forgetLastPlace = () => LocalStorage.removeItemFromStorage(STORAGE_KEY);

function readNote() {
  try {
    return JSON.parse(LocalStorage.getString(STORAGE_KEY) ?? 'null') as LastPlace | null;
  } catch {
    return null;
  }
}

/** An app that was killed may have forgotten an entry that the note knows. */
function isUpToDate({knownEntry}: LastPlace, entry: string | undefined) {
  return knownEntry && entry ? entry <= knownEntry : entry === knownEntry;
}

/** Where the viewer was in the series, unless the history has heard of it since. */
export function findLastPlace(state: RootState, seriesId: string) {
  const place = readNote();
  if (place?.seriesId !== seriesId || place.userId !== selectorUser(state)?.userId) return undefined;
  return isUpToDate(place, findEntry(state, seriesId)) ? place : undefined;
}

/** A place in another series that only the note knows: there is room for one, so the history must hear of it. */
export function findPlaceElsewhere(state: RootState, seriesId: string) {
  const elsewhere = readNote()?.seriesId;
  return elsewhere && elsewhere !== seriesId ? findLastPlace(state, elsewhere) : undefined;
}
