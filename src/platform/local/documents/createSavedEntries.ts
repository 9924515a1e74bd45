import {createMemoryBackedStore} from '#/platform/keyValueStore/createMemoryBackedStore';

import {type SavedEntries} from './SavedEntries';

export function createSavedEntries(name: string): SavedEntries {
  const store = createMemoryBackedStore(name);
  return {
    read: async prefix =>
      store
        .getAllKeys()
        .filter(key => key.startsWith(prefix))
        .sort()
        .map(key => [key, store.getString(key) ?? '']),
    put(key, text) {
      if (text === null) store.remove(key);
      else store.set(key, text);
    },
  };
}
