import {LocalStorage} from '#/core/storage/LocalStorage';

const KEY = 'afFetcherNavPayloads';
const KEPT_SIGNATURES = 50;

/** Oldest first. */
const readSignatures = (): unknown[] => LocalStorage.getJson(KEY, Array.isArray) ?? [];

export const isClickProcessed = (signature: string) => readSignatures().includes(signature);

/** The service tells of the same click for days: it counts once. */
export function markClickProcessed(signature: string) {
  if (!signature) return;
  const signatures = [...readSignatures().filter(other => other !== signature), signature];
  LocalStorage.saveToStorage(KEY, JSON.stringify(signatures.slice(-KEPT_SIGNATURES)));
}
