import {
  documentId,
  type Direction,
  type FieldFilter,
  type Fields,
} from '#/platform/documents/DocumentDatabase';

import {type DocumentMap} from './DocumentTable';
import {compareValues, isMap, typeRank} from './fieldData';

export type FoundDocument = {id: string; fields: Fields};

export type DocumentQuery = {
  collection: string;
  /** Every group must pass, a group passes with any of its filters. */
  filters: readonly (readonly FieldFilter[])[];
  orders: readonly {fieldPath: string; direction: Direction}[];
  limit?: number;
  /** Values in the order of `orders`, or the document itself. */
  after?: readonly unknown[] | FoundDocument;
};

type Read = (fields: Fields, id: string) => unknown;
type Test = (fields: Fields, id: string) => boolean;

const inequalities = ['!=', '<', '<=', '>', '>='];

/** What the query finds, in its order. */
export function runQuery(documents: DocumentMap, query: DocumentQuery): FoundDocument[] {
  const passes = toTest(query);
  const orders = completeOrders(query).map(({fieldPath, direction}) => ({
    read: reader(fieldPath),
    sign: direction === 'asc' ? 1 : -1,
  }));
  const isAfter = toCursorTest(query, orders);
  const found: FoundDocument[] = [];
  documents.forEach((fields, id) => {
    // Documents without a field that the query sorts by are left out, as the database's indexes do.
    if (fields && passes(fields, id) && orders.every(({read}) => read(fields, id) !== undefined)) {
      if (isAfter(fields, id)) found.push({id, fields});
    }
  });
  const compareBy = (a: FoundDocument, b: FoundDocument, index = 0): number => {
    const order = orders[index];
    if (!order) return 0;
    const result = compareValues(order.read(a.fields, a.id), order.read(b.fields, b.id)) * order.sign;
    return result || compareBy(a, b, index + 1);
  };
  return firstOf(found, query.limit ?? Infinity, (a, b) => compareBy(a, b));
}

type Order = {read: Read; sign: number};

function toCursorTest({after}: DocumentQuery, orders: readonly Order[]): Test {
  if (!after) return () => true;
  const values = 'fields' in after ? orders.map(({read}) => read(after.fields, after.id)) : after;
  return (fields, id) => {
    for (const [index, value] of values.entries()) {
      const {read, sign} = orders[index]!;
      const order = compareValues(read(fields, id), value);
      if (order !== 0) return order * sign > 0;
    }
    return false;
  };
}

/** The first items in the order. A short page of a long list needs no sort of the whole list. */
function firstOf<Item>(items: Item[], limit: number, compare: (a: Item, b: Item) => number) {
  if (items.length <= limit) return items.sort(compare);
  const first = items.slice(0, limit).sort(compare);
  items.slice(limit).forEach(item => {
    if (compare(item, first[limit - 1]!) >= 0) return;
    first.pop();
    const place = first.findIndex(other => compare(item, other) < 0);
    first.splice(place === -1 ? first.length : place, 0, item);
  });
  return first;
}

/** Whether a document passes the query's filters, wherever it would stand in the order. */
export function toTest({filters}: DocumentQuery): Test {
  const groups = filters.map(group => {
    const tests = group.map(toFilterTest);
    return tests.length === 1
      ? tests[0]!
      : (fields: Fields, id: string) => tests.some(test => test(fields, id));
  });
  return (fields, id) => groups.every(passes => passes(fields, id));
}

/**
 * A query sorts by the fields that it compares, too, and last by id, so that its order is always fixed.
 * What isn't said goes in the direction of the last order that is.
 */
export function completeOrders({filters, orders}: DocumentQuery) {
  const direction = orders.at(-1)?.direction ?? 'asc';
  const compared = filters.flat().filter(({opStr}) => inequalities.includes(opStr));
  const fieldPaths = new Set(compared.map(({fieldPath}) => fieldPath).sort());
  fieldPaths.delete(documentId);
  const given = new Set(orders.map(({fieldPath}) => fieldPath));
  const implied = [...fieldPaths, documentId].filter(fieldPath => !given.has(fieldPath));
  return [...orders, ...implied.map(fieldPath => ({fieldPath, direction}))];
}

function reader(fieldPath: string): Read {
  if (fieldPath === documentId) return (_fields, id) => id;
  if (!fieldPath.includes('.')) return fields => fields[fieldPath];
  const names = fieldPath.split('.');
  return fields => names.reduce<unknown>((value, name) => (isMap(value) ? value[name] : undefined), fields);
}

function toFilterTest({fieldPath, opStr, value}: FieldFilter): Test {
  const read = reader(fieldPath);
  const rank = typeRank(value);
  const ordered =
    (passes: (order: number) => boolean): Test =>
    (fields, id) => {
      const found = read(fields, id);
      return found !== undefined && typeRank(found) === rank && passes(compareValues(found, value));
    };
  const isOneOf = (found: unknown, values: readonly unknown[]) =>
    values.some(item => compareValues(found, item) === 0);
  const listed = (values: readonly unknown[]): Test => {
    return (fields, id) => {
      const found = read(fields, id);
      return Array.isArray(found) && found.some(item => isOneOf(item, values));
    };
  };
  switch (opStr) {
    case '==':
      return (fields, id) => {
        const found = read(fields, id);
        return found !== undefined && compareValues(found, value) === 0;
      };
    case '<':
      return ordered(order => order < 0);
    case '<=':
      return ordered(order => order <= 0);
    case '>':
      return ordered(order => order > 0);
    case '>=':
      return ordered(order => order >= 0);
    case '!=':
      return (fields, id) => {
        const found = read(fields, id);
        return found !== undefined && found !== null && compareValues(found, value) !== 0;
      };
    case 'in':
      return (fields, id) => {
        const found = read(fields, id);
        return found !== undefined && isOneOf(found, value as unknown[]);
      };
    case 'array-contains':
      return listed([value]);
    case 'array-contains-any':
      return listed(value as unknown[]);
  }
}
