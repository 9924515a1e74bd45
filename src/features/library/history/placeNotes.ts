import {LocalStorage} from '#/core/storage/LocalStorage';
import {type RootState} from '#/core/store/RootState';
import {selectorWatchHistoryById} from '#/state/library/watchHistorySelectors';
import {selectorUser} from '#/state/profile/userSelectors';

const STORAGE_KEY = 'lastPlace';
/** The history may forget what it heard last when the app is killed: series watched before must still be here then. */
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
  /** The history's entry of the series at that time. Any later one counts for more. */
  knownEntry?: string;
  isInHistory?: boolean;
};

const findEntry = (state: RootState, seriesId: string) =>
  selectorWatchHistoryById(state, seriesId)?.updatedAt;

/** Newest first. */
function readNotes() {
  try {
    const notes = JSON.parse(LocalStorage.getString(STORAGE_KEY) ?? '[]') as unknown;
    return Array.isArray(notes) ? (notes as PlaceNote[]) : [];
  } catch {
    return [];
  }
}

const writeNotes = (notes: PlaceNote[]) => LocalStorage.saveToStorage(STORAGE_KEY, JSON.stringify(notes));

/** Notes on the device where the viewer is in a series. */
export function notePlace(state: RootState, place: Place, isInHistory = false) {
  const {seriesId} = place;
  const others = readNotes().filter(note => note.seriesId !== seriesId);
  const [userId, knownEntry] = [selectorUser(state)?.userId, findEntry(state, seriesId)];
  writeNotes([{...place, userId, knownEntry, isInHistory}, ...others.slice(0, MOST_NOTES - 1)]);
}

/** The history's newest entry is the viewer's doing on this device: the note still holds. */
export const renewNote = (state: RootState, seriesId: string) =>
  writeNotes(
    readNotes().map(note =>
      note.seriesId === seriesId ? {...note, knownEntry: findEntry(state, seriesId)} : note,
    ),
  );

export const forgetNewestNote = () => writeNotes(readNotes().slice(1));

function holds({seriesId, userId, knownEntry}: PlaceNote, state: RootState) {
  if (userId !== selectorUser(state)?.userId) return false;
  const entry = findEntry(state, seriesId);
  // A killed app may have forgotten an entry that the note knows.
  return knownEntry && entry ? entry <= knownEntry : entry === knownEntry;
}

export const findNote = (state: RootState, seriesId: string): Place | undefined =>
  readNotes().find(note => note.seriesId === seriesId && holds(note, state));

/** A place in another series that only its note knows. */
export const findUntoldNote = (state: RootState, seriesId: string): Place | undefined =>
  readNotes().find(note => note.seriesId !== seriesId && !note.isInHistory && holds(note, state));
