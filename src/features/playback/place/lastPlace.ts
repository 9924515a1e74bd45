import {type EpisodeListEntry} from '#/core/records/EpisodeRecord';
import {LocalStorage} from '#/core/storage/LocalStorage';
import {type RootState} from '#/core/store/RootState';
import {selectorWatchHistoryById} from '#/state/library/watchHistorySelectors';
import {selectorUser} from '#/state/profile/userSelectors';

const STORAGE_KEY = 'lastPlace';

type LastPlace = {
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
  const place: LastPlace = {chapterId, episodeNumber, position, context: describeContext(state, seriesId)};
  LocalStorage.saveToStorage(STORAGE_KEY, JSON.stringify(place));
}

export const forgetLastPlace = () => LocalStorage.removeItemFromStorage(STORAGE_KEY);

/** Where the viewer was in the series, unless the history has heard of it since. */
export function findLastPlace(state: RootState, seriesId: string) {
  const text = LocalStorage.getString(STORAGE_KEY);
  const place = text === undefined ? undefined : (JSON.parse(text) as LastPlace);
  return place?.context === describeContext(state, seriesId) ? place : undefined;
}
