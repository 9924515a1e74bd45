import {createMemoryBackedStore} from '#/platform/keyValueStore/createMemoryBackedStore';

/**
 * Whose belongings are still to follow into which account. A note is written before the account changes and
 * outlives the app and a sign-out: by the id of the guest who is left it holds that of the account signed in to.
 */
const notes = createMemoryBackedStore('moves');

/** Where a sign-in leads is known only afterwards. */
const UNKNOWN = '';

const findGuests = (isMeant: (to: string) => boolean) =>
  notes.getAllKeys().filter(from => isMeant(notes.getString(from) ?? UNKNOWN));

export const moveNotes = {
  open: (from: string) => notes.set(from, UNKNOWN),
  /** Whoever was on the way to this guest goes on with them. */
  aim(from: string, to: string) {
    for (const guest of [from, ...moveNotes.into(from)]) notes.set(guest, to);
  },
  into: (to: string) => findGuests(each => each === to),
  opened: () => findGuests(each => each === UNKNOWN),
  drop: (from: string) => void notes.remove(from),
};
