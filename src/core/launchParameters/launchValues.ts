// A launch parameter comes as text from an address and as a typed value from an intent.

export function toFlag(value: unknown) {
  if (value === true || value === 'true' || value === '1') return true;
  return value === false || value === 'false' || value === '0' ? false : null;
}

export function toNumber(value: unknown) {
  if (typeof value !== 'number' && (typeof value !== 'string' || !value.trim())) return null;
  const number = Number(value);
  return Number.isFinite(number) ? number : null;
}

export const toText = (value: unknown) => (typeof value === 'string' && value ? value : null);

export const toOneOf = <const Option extends string>(value: unknown, options: readonly Option[]) =>
  options.find(option => option === value) ?? null;

/** Compact JSON, also out of a text that a shell has left in quotes; any other text stays as it is. */
export function toJsonText(value: unknown) {
  if (typeof value !== 'string') return JSON.stringify(value);
  return compact(value.trim()) ?? compact(value.replace(/^['"]/, '').replace(/['"]$/, '')) ?? value;
}

function compact(json: string) {
  try {
    return JSON.stringify(JSON.parse(json) as unknown);
  } catch {
    return undefined;
  }
}
