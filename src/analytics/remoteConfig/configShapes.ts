type Fields = Record<string, unknown>;

export const isFields = (value: unknown): value is Fields =>
  typeof value === 'object' && value !== null && !Array.isArray(value);

export const listOf = (value: unknown): unknown[] => (Array.isArray(value) ? value : []);

export const texts = (value: unknown): string[] =>
  listOf(value).filter((entry): entry is string => typeof entry === 'string' && entry !== '');

const isUsable = (value: unknown, model: unknown) =>
  typeof value === typeof model && (typeof value !== 'number' || Number.isFinite(value));

/** The fallback, with every configured field of the right type in its place. */
export function fillFields<Shape extends object>(configured: unknown, fallback: Shape): Shape {
  if (!isFields(configured)) return fallback;
  const filled: Fields = {};
  for (const [name, model] of Object.entries(fallback)) {
    const value = configured[name];
    filled[name] = isUsable(value, model) ? value : model;
  }
  return filled as Shape;
}
