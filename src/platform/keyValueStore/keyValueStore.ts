import {createMMKV} from 'react-native-mmkv';

export type KeyValue = string | number | boolean;

/** A synchronous store. Any operation may throw, creating it too. */
export interface KeyValueStore {
  set(key: string, value: KeyValue): void;
  getString(key: string): string | undefined;
  getNumber(key: string): number | undefined;
  getBoolean(key: string): boolean | undefined;
  contains(key: string): boolean;
  getAllKeys(): string[];
  /** Tells whether a value was removed. */
  remove(key: string): boolean;
  clearAll(): void;
}

type KeyValueStoreOptions = {id: string; compareBeforeSet?: boolean};

export function createKeyValueStore(options: KeyValueStoreOptions): KeyValueStore {
  // Else one damaged byte loses the whole file.
  const store = createMMKV({...options, recoveryStrategy: 'recover-on-error'});
  return {
    set: (key, value) => store.set(key, value),
    getString: key => store.getString(key),
    getNumber: key => store.getNumber(key),
    getBoolean: key => store.getBoolean(key),
    contains: key => store.contains(key),
    getAllKeys: () => store.getAllKeys(),
    // In the browser the package reports a removal for missing keys too.
    remove: key => store.contains(key) && store.remove(key),
    clearAll: () => store.clearAll(),
  };
}
