import {createKeyValueStore} from '../keyValueStore/keyValueStore';
import type {BlockStore} from './blockStore';

const entries = createKeyValueStore({id: 'outlives-reinstall.block-store'});

export const blockStore: BlockStore | undefined = {
  retrieve: async key => entries.getString(key) ?? null,
  store: async (key, value) => {
    entries.set(key, value);
    return false;
  },
  delete: async key => entries.remove(key),
};
