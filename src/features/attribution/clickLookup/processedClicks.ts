import {logAttr} from '#/analytics/logAttr';
import {LocalStorage} from '#/core/storage/LocalStorage';

const KEY = 'afFetcherNavPayloads';
const KEPT_SIGNATURES = 50;

/** Oldest first. */
function readSignatures(): unknown[] {
  try {
    const stored: unknown = JSON.parse(LocalStorage.getString(KEY) ?? '[]');
    return Array.isArray(stored) ? stored : [];
  } catch {
    logAttr('processed clicks unreadable');
    return [];
  }
}

export const isClickProcessed = (signature: string) => readSignatures().includes(signature);

/** The service tells of the same click for days: it counts once. */
export function markClickProcessed(signature: string) {
  if (!signature) return;
  const signatures = [...readSignatures().filter(other => other !== signature), signature];
  LocalStorage.saveToStorage(KEY, JSON.stringify(signatures.slice(-KEPT_SIGNATURES)));
}
