import {createKeyValueStore} from '#/platform/keyValueStore/keyValueStore';

import {type SavedEntries} from './SavedEntries';

export function createSavedEntries(name: string): SavedEntries {
  const store = createKeyValueStore({id: name});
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
