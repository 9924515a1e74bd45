/** Attribution delivers flags as booleans, numbers or texts. */
export function parseBooleanFlag(value: unknown) {
  if (typeof value === 'string') return ['true', '1', 'yes'].includes(value.trim().toLowerCase());
  return value === true || value === 1;
}
