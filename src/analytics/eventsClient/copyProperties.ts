import {isPlainObject} from '#/core/isPlainObject';

import {type Properties} from './CollectorEvent';

const toExactText = (_key: string, value: unknown) =>
  typeof value === 'bigint' || (Number.isInteger(value) && !Number.isSafeInteger(value))
    ? BigInt(value as bigint | number).toString()
    : value;

/**
 * A deep copy as JSON would carry it; whole numbers that JSON readers would round become text. Throws for
 * what JSON can't write.
 */
export const copyAsJson = <Value>(value: Value): Value => JSON.parse(JSON.stringify(value, toExactText));

/** Throws with a message that names the field. */
export function copyProperties(value: unknown, field: 'event_properties' | 'user_properties'): Properties {
  if (value === undefined || value === null) return {};
  if (!isPlainObject(value)) throw new Error(`${field} must be an object`);
  try {
    return copyAsJson(value);
  } catch (error) {
    throw new Error(`${field} could not be copied: ${messageOf(error)}`);
  }
}

export const messageOf = (error: unknown) => (error instanceof Error ? error.message : String(error));
