const running = new Set<IDBTransaction>();

function begin(database: IDBDatabase, store: string, mode: IDBTransactionMode) {
  const transaction = database.transaction(store, mode);
  running.add(transaction);
  for (const end of ['complete', 'abort'])
    transaction.addEventListener(end, () => running.delete(transaction));
  return transaction.objectStore(store);
}

// Safari may keep a page that the viewer has left, with all that it was reading and writing: the next one would wait for
// that in vain. Whoever comes back to the kept page begins anew.
function leavePage({persisted}: PageTransitionEvent) {
  if (!persisted || running.size === 0) return;
  for (const transaction of running) {
    try {
      transaction.abort();
    } catch {
      // It needs the page no more.
    }
  }
  window.addEventListener('pageshow', () => window.location.reload(), {once: true});
}

/** A database of one store, for what the browser's key-value store has no room for. Each call begins a transaction. */
export function createIndexedStore(name: string, store: string) {
  let opening: Promise<IDBDatabase> | undefined;

  async function open() {
    window.addEventListener('pagehide', leavePage);
    const request = indexedDB.open(name);
    request.onupgradeneeded = () => request.result.createObjectStore(store);
    const database = await answerOf(request);
    // The browser may close it at any time, as when the viewer empties its storage.
    database.onclose = () => {
      opening = undefined;
    };
    return database;
  }

  return async (mode: IDBTransactionMode) => {
    // A failed opening may succeed the next time.
    opening ??= open().catch(error => {
      opening = undefined;
      throw error;
    });
    return begin(await opening, store, mode);
  };
}

export const answerOf = <Answer>(request: IDBRequest<Answer>) =>
  new Promise<Answer>((resolve, reject) => {
    request.onsuccess = () => resolve(request.result);
    request.onerror = () => reject(request.error);
  });

/** What was put is safe, or refused for want of room, only when the whole transaction is. */
export const whenStored = ({transaction}: IDBObjectStore) =>
  new Promise<void>((resolve, reject) => {
    transaction.oncomplete = () => resolve();
    transaction.onabort = () => reject(transaction.error);
  });

export const isStorageFull = (error: unknown) =>
  (error as DOMException | null)?.name === 'QuotaExceededError';
