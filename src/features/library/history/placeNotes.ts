import {type EpisodeListEntry} from '#/core/records/EpisodeRecord';
import {LocalStorage} from '#/core/storage/LocalStorage';
import {type RootState} from '#/core/store/RootState';
import {selectorWatchHistoryById} from '#/state/library/watchHistorySelectors';
import {selectorUser} from '#/state/profile/userSelectors';

/**
 * Notes on the device where the viewer is. The history learns that only when an episode pauses or ends, which a crash
 * or a closed page doesn't wait for.
 */
const STORAGE_KEY = 'lastPlace';
/** Beside those that the history hasn't heard of: it may forget what it heard last when the app is killed. */
const MOST_NOTES = 5;

export type Place = {
  seriesId: string;
  chapterId: string;
  episodeNumber: number;
  /** In seconds. */
  position: number;
};

type PlaceNote = Place & {
  userId?: string;
  /** What the history held of the series till then, newest first. Anything else there is news from elsewhere. */
  knownEntries: (string | null)[];
  isInHistory?: boolean;
};

const findEntry = (state: RootState, seriesId: string) =>
  selectorWatchHistoryById(state, seriesId)?.updatedAt ?? null;

/** A killed app may have forgotten the newest. */
const addEntry = (entry: string | null, known: (string | null)[] = []) =>
  known[0] === entry ? known : [entry, ...known].slice(0, 5);

/** Newest first. */
const readNotes = (): PlaceNote[] => LocalStorage.getJson(STORAGE_KEY, Array.isArray)?.filter(isNote) ?? [];
const isNote = (note: Partial<PlaceNote> | null): note is PlaceNote => Array.isArray(note?.knownEntries);

const writeNotes = (notes: PlaceNote[]) => LocalStorage.saveToStorage(STORAGE_KEY, JSON.stringify(notes));

export const toPlace = (
  seriesId: string,
  {chapterId, position: episodeNumber}: Pick<EpisodeListEntry, 'chapterId' | 'position'>,
  position: number,
): Place => ({seriesId, chapterId, episodeNumber, position});

export function notePlace(state: RootState, place: Place, isInHistory = false) {
  const {seriesId} = place;
  const userId = selectorUser(state)?.userId;
  const notes = readNotes();
  const others = notes
    .filter(note => note.seriesId !== seriesId)
    .filter((note, index) => index < MOST_NOTES - 1 || isUntold(note, state));
  const former = notes.find(note => note.seriesId === seriesId && note.userId === userId);
  const knownEntries = addEntry(findEntry(state, seriesId), former?.knownEntries);
  writeNotes([{...place, userId, knownEntries, isInHistory}, ...others]);
}

/** The history's newest entry is the viewer's doing on this device: the note still holds. */
export const renewNote = (state: RootState, seriesId: string) =>
  writeNotes(
    readNotes().map(note =>
      note.seriesId === seriesId
        ? {...note, knownEntries: addEntry(findEntry(state, seriesId), note.knownEntries)}
        : note,
    ),
  );

export const forgetLastPlace = (seriesId: string) =>
  writeNotes(readNotes().filter(note => note.seriesId !== seriesId));

const holds = ({seriesId, userId, knownEntries}: PlaceNote, state: RootState) =>
  userId === selectorUser(state)?.userId && knownEntries.includes(findEntry(state, seriesId));

/** A history that lacks the newest entry was forgotten with it. */
const isUntold = (note: PlaceNote, state: RootState) =>
  holds(note, state) && !(note.isInHistory && note.knownEntries[0] === findEntry(state, note.seriesId));

/** Where the viewer was in the series, unless the history has heard of it since. */
export const findLastPlace = (state: RootState, seriesId: string): Place | undefined =>
  readNotes().find(note => note.seriesId === seriesId && holds(note, state));

/** A place in another series that only its note knows. The history must hear of it: few notes are kept. */
export const findPlaceElsewhere = (state: RootState, seriesId: string): Place | undefined =>
  readNotes().find(note => note.seriesId !== seriesId && isUntold(note, state));
