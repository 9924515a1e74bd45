import {createKeyValueStore, type KeyValueStore} from '#/platform/keyValueStore/keyValueStore';

let opened: KeyValueStore | undefined;

const open = () => (opened ??= createKeyValueStore({id: 'mmkv.default', compareBeforeSet: true}));

/** The default store, opened at its first use. Any call may throw: features go through `LocalStorage`. */
export const storage: KeyValueStore = {
  set: (key, value) => open().set(key, value),
  getString: key => open().getString(key),
  getNumber: key => open().getNumber(key),
  getBoolean: key => open().getBoolean(key),
  contains: key => open().contains(key),
  getAllKeys: () => open().getAllKeys(),
  remove: key => open().remove(key),
  clearAll: () => open().clearAll(),
};
