import {type Fields} from '#/platform/documents/DocumentDatabase';
import {DocumentDatabaseError} from '#/platform/documents/DocumentDatabaseError';
import {isFieldValue} from '#/platform/documents/fieldValues';
import {isTimestamp, timestampFromMillis, type Timestamp} from '#/platform/documents/Timestamp';

export const isMap = (value: unknown): value is Fields =>
  typeof value === 'object' && value !== null && !Array.isArray(value);

/** Where a value's type stands when values of several types are sorted. */
export function typeRank(value: unknown) {
  if (value === null) return 0;
  if (typeof value === 'boolean') return 1;
  if (typeof value === 'number') return 2;
  if (typeof value === 'string') return 4;
  if (Array.isArray(value)) return 5;
  return isTimestamp(value as Fields) ? 3 : 6;
}

/** The database's order of values: by type, then by value. */
export function compareValues(a: unknown, b: unknown): number {
  if (a === b) return 0;
  if (typeof a === 'string' && typeof b === 'string') return compareTexts(a, b);
  if (typeof a === typeof b && typeof a !== 'object') return (a as string) < (b as string) ? -1 : 1;
  const rank = typeRank(a);
  if (rank !== typeRank(b)) return rank - typeRank(b);
  if (rank === 3) {
    const [first, second] = [a as Timestamp, b as Timestamp];
    return first.seconds - second.seconds || first.nanoseconds - second.nanoseconds;
  }
  if (rank === 5) return compareLists(a as unknown[], b as unknown[]);
  return compareLists(sortedEntries(a as Fields), sortedEntries(b as Fields));
}

function compareTexts(a: string, b: string) {
  for (let index = 0; index < Math.min(a.length, b.length); index++) {
    if (a[index] !== b[index]) return a.codePointAt(index)! - b.codePointAt(index)!;
  }
  return a.length - b.length;
}

const sortedEntries = (map: Fields) =>
  Object.keys(map)
    .sort(compareTexts)
    .flatMap(key => [key, map[key]]);

function compareLists(a: unknown[], b: unknown[]) {
  for (let index = 0; index < Math.min(a.length, b.length); index++) {
    const order = compareValues(a[index], b[index]);
    if (order !== 0) return order;
  }
  return a.length - b.length;
}

export function copyValue(value: unknown): unknown {
  if (Array.isArray(value)) return value.map(copyValue);
  return isMap(value) ? copyFields(value) : value;
}

export function copyFields(fields: Fields): Fields {
  const copy: Fields = {};
  for (const key in fields) copy[key] = copyValue(fields[key]);
  return copy;
}

/**
 * A copy in the form in which the database stores it. What it can't store fails, as on the server.
 * Fields can be deleted in so many levels.
 */
export function toStorable(value: unknown, place: string, deletable = 0): unknown {
  if (value === null || ['string', 'number', 'boolean'].includes(typeof value)) return value;
  if (value instanceof Date) return timestampFromMillis(value.getTime());
  if (isFieldValue(value)) {
    if (value.__fieldValue__ === 'delete' && !deletable) throw invalid(`Nothing deletes ${place} here.`);
    return 'values' in value ? {...value, values: toStorable(value.values, place)} : value;
  }
  if (Array.isArray(value)) {
    if (value.some(item => Array.isArray(item) || isFieldValue(item))) {
      throw invalid(`The list ${place} holds a list or a field value.`);
    }
    return value.map((item, index) => toStorable(item, `${place}[${index}]`));
  }
  if (isMap(value)) return toStorableFields(value, deletable && deletable - 1, place);
  throw invalid(`The field ${place} is ${typeof value}.`);
}

export function toStorableFields(fields: Fields, deletable: number, place = ''): Fields {
  const storable: Fields = {};
  for (const [name, value] of Object.entries(fields)) {
    if (name.split('.').some(part => /^__.*__$/.test(part))) throw invalid(`The name ${name} is reserved.`);
    storable[name] = toStorable(value, place ? `${place}.${name}` : name, deletable);
  }
  return storable;
}

export const invalid = (message: string) => new DocumentDatabaseError('invalid-argument', message);
