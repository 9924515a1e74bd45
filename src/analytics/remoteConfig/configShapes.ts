import {isPlainObject} from '#/core/isPlainObject';

export const listOf = (value: unknown): unknown[] => (Array.isArray(value) ? value : []);

export const texts = (value: unknown): string[] =>
  listOf(value).filter((entry): entry is string => typeof entry === 'string' && entry !== '');

const isUsable = (value: unknown, model: unknown) =>
  typeof value === typeof model && (typeof value !== 'number' || Number.isFinite(value));

/** The fallback, with every configured field of the right type in its place. */
export function fillFields<Shape extends object>(configured: unknown, fallback: Shape): Shape {
  if (!isPlainObject(configured)) return fallback;
  const filled: Record<string, unknown> = {};
  for (const [name, model] of Object.entries(fallback)) {
    const value = configured[name];
    filled[name] = isUsable(value, model) ? value : model;
  }
  return filled as Shape;
}
