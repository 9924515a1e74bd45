import {type KeyValueStore} from '../keyValueStore/keyValueStore';
import {parseKept} from '../keyValueStore/parseKept';
import {type TaskState, taskStates} from './taskStates';

/** What is written down of a download. */
export type TaskNote = {
  url: string;
  cacheKey: string;
  place: number;
  state: TaskState;
  received: number;
  expected: number;
};

/** By video id. They outlive the app, and its other windows read them. */
export const createTaskNotes = (
  store: Pick<KeyValueStore, 'getAllKeys' | 'getString' | 'set' | 'remove'>,
) => ({
  ids: () => store.getAllKeys(),
  /** Nothing for a damaged one. */
  read(videoId: string) {
    const note = parseKept<TaskNote | null>(store.getString(videoId));
    return note && note.state in taskStates ? note : undefined;
  },
  write: (videoId: string, note: TaskNote) => store.set(videoId, JSON.stringify(note)),
  remove: (videoId: string) => void store.remove(videoId),
});
