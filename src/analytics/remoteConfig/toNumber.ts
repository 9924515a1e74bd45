/** The number that a configured value stands for; NaN for what is none. */
export function toNumber(value: unknown): number {
  if (value === undefined || (typeof value === 'object' && value !== null)) return NaN;
  return Number(value);
}
