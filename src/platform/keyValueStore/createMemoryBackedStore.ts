import {createKeyValueStore, type KeyValue, type KeyValueStore} from './keyValueStore';

/** For services that run on the device: what it has no room for is kept in memory, so that a full store stops nobody. */
export function createMemoryBackedStore(id: string): KeyValueStore {
  const store = createKeyValueStore({id});
  const unsaved = new Map<string, KeyValue>();

  function readAs<Kind extends KeyValue>(kind: string, key: string, readStored: () => Kind | undefined) {
    const value = unsaved.get(key);
    if (value === undefined) return readStored();
    return typeof value === kind ? (value as Kind) : undefined;
  }

  return {
    set(key, value) {
      try {
        store.set(key, value);
        unsaved.delete(key);
      } catch {
        unsaved.set(key, value);
      }
    },
    getString: key => readAs('string', key, () => store.getString(key)),
    getNumber: key => readAs('number', key, () => store.getNumber(key)),
    getBoolean: key => readAs('boolean', key, () => store.getBoolean(key)),
    contains: key => unsaved.has(key) || store.contains(key),
    getAllKeys: () => [...new Set([...store.getAllKeys(), ...unsaved.keys()])],
    remove(key) {
      const wasUnsaved = unsaved.delete(key);
      return store.remove(key) || wasUnsaved;
    },
    clearAll() {
      unsaved.clear();
      store.clearAll();
    },
  };
}
