import {isPlainObject} from '../isPlainObject';

export const isSame = (one: unknown, other: unknown) => JSON.stringify(one) === JSON.stringify(other);

/**
 * Two came from one origin: what one of them has changed stays, for the rest the other one counts. What one has removed
 * is gone, whatever the other has done to it.
 */
export function joinStored(own: unknown, other: unknown, origin: unknown): unknown {
  if (other === undefined && origin !== undefined) return undefined;
  if (!isPlainObject(own) || !isPlainObject(other)) return isSame(own, origin) ? other : own;
  const known = isPlainObject(origin) ? origin : {};
  const names = new Set([...Object.keys(own), ...Object.keys(other)]);
  const entries = [...names].map(name => [name, joinStored(own[name], other[name], known[name])] as const);
  return Object.fromEntries(entries.filter(([, value]) => value !== undefined));
}
