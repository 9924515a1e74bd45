type Values = Record<string, unknown>;

const isRecord = (value: unknown): value is Values =>
  typeof value === 'object' && value !== null && !Array.isArray(value);

export const isSame = (one: unknown, other: unknown) => JSON.stringify(one) === JSON.stringify(other);

/** Two came from one origin: what one of them has changed stays, for the rest the other one counts. */
export function joinStored(own: unknown, other: unknown, origin: unknown): unknown {
  if (!isRecord(own) || !isRecord(other)) return isSame(own, origin) ? other : own;
  const known = isRecord(origin) ? origin : {};
  const names = new Set([...Object.keys(own), ...Object.keys(other)]);
  const entries = [...names].map(name => [name, joinStored(own[name], other[name], known[name])] as const);
  return Object.fromEntries(entries.filter(([, value]) => value !== undefined));
}
