import {crashReporter} from '#/platform/crashReporter/crashReporter';
import {answerOf, createIndexedStore, whenStored} from '#/platform/indexedDb';

import {type SavedEntries} from './SavedEntries';

/** In the browser the key-value store holds too little for documents. */
export function createSavedEntries(name: string): SavedEntries {
  const open = createIndexedStore(name, 'entries');
  let unsaved = new Map<string, string | null>();

  async function save() {
    const entries = unsaved;
    unsaved = new Map();
    const store = await open('readwrite');
    for (const [key, text] of entries) {
      if (text === null) store.delete(key);
      else store.put(text, key);
    }
    // By itself it would wait for the answers, and be undone if the page closes meanwhile.
    store.transaction.commit();
    await whenStored(store);
  }

  return {
    async read(prefix) {
      const range = IDBKeyRange.bound(prefix, `${prefix}\uffff`);
      const store = await open('readonly');
      const [keys, texts] = await Promise.all([
        answerOf(store.getAllKeys(range)),
        answerOf<string[]>(store.getAll(range)),
      ]);
      return keys.map((key, index) => [String(key), texts[index]!]);
    },
    put(key, text) {
      if (unsaved.size === 0) {
        queueMicrotask(() => {
          save().catch(error => crashReporter.recordError(error, 'localDocumentsSaveFailed'));
        });
      }
      unsaved.set(key, text);
    },
  };
}
