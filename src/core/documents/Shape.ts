import {isPlainObject} from '../isPlainObject';

/** Stands for a record that lacks what nobody can do without. */
const unusable = Symbol('unusable');

/** Gives a stored value as the app wants it; nothing when it is spoiled. */
export type Reader<Value> = (stored: unknown, documentId: string) => Value | typeof unusable;

/** How each field of a record is read. Who adds a field to a record is asked for it here. */
export type Shape<Fields> = {readonly [Field in keyof Fields]-?: Reader<Fields[Field]>};

// Documents are written by editors, by functions and by other versions of the app: any of them may have emptied a
// field or filled it with something else.

export const text = <Text extends string>(stored: unknown) =>
  typeof stored === 'string' ? (stored as Text) : undefined;

/** An editor may also empty a field by leaving nothing in it. */
export const filledText = (stored: unknown) => text(stored) || undefined;

export const flag = (stored: unknown) => (typeof stored === 'boolean' ? stored : undefined);

/** Editors also write numbers as texts. */
export function number(stored: unknown) {
  const value = typeof stored === 'string' && stored.trim() ? Number(stored) : stored;
  return Number.isFinite(value) ? (value as number) : undefined;
}

/** What a record is known by: its document has the same name. */
export const key = (stored: unknown, documentId: string) => filledText(stored) ?? (documentId || unusable);

/** Without it the whole record is left out. */
export const needed =
  <Value>(read: Reader<Value | undefined>): Reader<Value> =>
  (stored, documentId) =>
    read(stored, documentId) ?? unusable;

export const or =
  <Value>(read: Reader<Value | undefined>, fallback: Value): Reader<Value> =>
  (stored, documentId) =>
    read(stored, documentId) ?? fallback;

/** Null says that the viewer has cleared it. */
export const clearable =
  <Value>(read: Reader<Value>): Reader<Value | null> =>
  (stored, documentId) =>
    stored === null ? null : read(stored, documentId);

/** What is spoiled in a list, a map or an inner record leaves the rest of it as it is. */
export const listOf =
  <Item>(read: Reader<Item | undefined>): Reader<Item[] | undefined> =>
  stored => {
    if (!Array.isArray(stored)) return undefined;
    const items = stored.map(item => read(item, ''));
    if (items.every((item, index) => item === stored[index])) return stored as Item[];
    return items.filter((item): item is Item => item !== undefined && item !== unusable);
  };

export const mapOf =
  <Value>(read: Reader<Value | undefined>): Reader<Record<string, Value> | undefined> =>
  stored => {
    if (!isPlainObject(stored)) return undefined;
    const entries = mend(stored, Object.keys(stored), name => {
      const value = read(stored[name], name);
      return value === unusable ? undefined : value;
    });
    return entries as Record<string, Value>;
  };

/** Fields that the shape doesn't know stay. */
export function recordOf<Fields extends object>(shape: Shape<Fields>) {
  const readers = shape as AnyShape;
  const names = Object.keys(shape);
  return (stored: unknown, documentId: string) =>
    isPlainObject(stored)
      ? (mend(stored, names, name => readers[name]!(stored[name], documentId)) as Fields | undefined)
      : undefined;
}

/** For records that came by another way than their documents, whose fields they hold. */
export function readList<Item extends object>(items: readonly Item[], shape: AnyShape) {
  const read = recordOf(shape);
  return items.flatMap(item => (read(item, '') as Item | undefined) ?? []);
}

/** What makes a record unusable. */
export const findUnusableField = (stored: Record<string, unknown>, shape: AnyShape, documentId: string) =>
  Object.keys(shape).find(name => shape[name]!(stored[name], documentId) === unusable);

export type AnyShape = Readonly<Record<string, Reader<unknown>>>;

/** The record itself when nothing in it is spoiled, nothing when it is unusable. */
function mend(stored: Record<string, unknown>, names: readonly string[], read: (name: string) => unknown) {
  let mended = stored;
  for (const name of names) {
    const value = read(name);
    if (value === stored[name]) continue;
    if (value === unusable) return undefined;
    if (mended === stored) mended = {...stored};
    if (value === undefined) delete mended[name];
    else mended[name] = value;
  }
  return mended;
}
