/** A database with one store, for what the browser's key-value store has no room for. */
export function openIndexedDb(name: string, store: string) {
  const request = indexedDB.open(name);
  request.onupgradeneeded = () => request.result.createObjectStore(store);
  return answerOf(request);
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
