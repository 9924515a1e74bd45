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
  /** The viewer, the series, and what the history knew of it: any later entry there counts for more. */
  context: string;
};

const describeContext = (state: RootState, seriesId: string) =>
  [selectorUser(state)?.userId, seriesId, selectorWatchHistoryById(state, seriesId)?.updatedAt].join();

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
  const context = describeContext(state, seriesId);
  const place: LastPlace = {seriesId, chapterId, episodeNumber, position, context};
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

/** Where the viewer was in the series, unless the history has heard of it since. */
export function findLastPlace(state: RootState, seriesId: string) {
  const place = readNote();
  return place?.context === describeContext(state, seriesId) ? place : undefined;
}

/** A place in another series that only the note knows: there is room for one, so the history must hear of it. */
export function findPlaceElsewhere(state: RootState, seriesId: string) {
  const elsewhere = readNote()?.seriesId;
  return elsewhere && elsewhere !== seriesId ? findLastPlace(state, elsewhere) : undefined;
}
