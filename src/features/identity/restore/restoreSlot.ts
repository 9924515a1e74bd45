import {sha256} from '@noble/hashes/sha2.js';
import {bytesToHex, utf8ToBytes} from '@noble/hashes/utils.js';

import {blockstoreRetrieve} from './blockstore';

/** The entry that outlives the app's removal and leads back to the account. */
export const BLOCKSTORE_RESTORE_KEY = 'com.tornivelas.restore.v1';

/** The server knows the secret too. Never log it. */
export type RestorePayload = {uid: string; secret: string};

export type RestoreSlot =
  | {content: 'unreadable'}
  | {content: 'empty'}
  | {content: 'corrupt'; length: number}
  | {content: 'payload'; payload: RestorePayload};

export async function readRestoreSlot(): Promise<RestoreSlot> {
  const read = await blockstoreRetrieve(BLOCKSTORE_RESTORE_KEY);
  if (!read.ok) return {content: 'unreadable'};
  if (read.value === null) return {content: 'empty'};
  const payload = parsePayload(read.value);
  return payload ? {content: 'payload', payload} : {content: 'corrupt', length: read.value.length};
}

const isText = (value: unknown): value is string => typeof value === 'string' && value !== '';

function parsePayload(text: string): RestorePayload | undefined {
  try {
    const {uid, secret} = JSON.parse(text) as Record<string, unknown>;
    return isText(uid) && isText(secret) ? {uid, secret} : undefined;
  } catch {
    return undefined;
  }
}

/** The slot as the account of this uid sees it. */
export function judgeRestoreSlot(slot: RestoreSlot, uid: string | undefined) {
  if (slot.content !== 'payload') return slot.content;
  return slot.payload.uid === uid ? 'self' : 'foreign';
}

/** Tells payloads apart without giving the secret away. */
export const fingerprintOf = ({uid, secret}: RestorePayload) =>
  bytesToHex(sha256(utf8ToBytes(`${uid}:${secret}`)));

export const isRestoreSlotProvablyEmpty = async () => (await readRestoreSlot()).content === 'empty';
