import {documentId, type FieldFilter} from '#/platform/documents/DocumentDatabase';
import {completeOrders, type DocumentQuery} from '#/platform/local/documents/documentQuery';

import {indexes} from '../scripts/hosted/firestore.indexes.json';

/** Tests of the access to documents have collections of their own. */
const MADE_UP = 'shelves/';
const ALIKE = ['==', 'in', 'array-contains', 'array-contains-any'];

/** The hosted database refuses queries without an index; its emulator and the built-in one need none. */
export const findMissingIndexes = (queries: readonly DocumentQuery[]) =>
  queries
    .filter(({collection}) => !collection.startsWith(MADE_UP))
    .filter(query => !eitherOf(query.filters).every(filters => hasIndex(query, filters)))
    .map(describe);

/** A condition with "or" is several queries. */
const eitherOf = (groups: DocumentQuery['filters']) =>
  groups.reduce<FieldFilter[][]>(
    (lists, group) => lists.flatMap(list => group.map(filter => [...list, filter])),
    [[]],
  );

function hasIndex(query: DocumentQuery, filters: FieldFilter[]) {
  const collection = query.collection.split('/').at(-1);
  const equal = new Set(filters.filter(({opStr}) => ALIKE.includes(opStr)).map(({fieldPath}) => fieldPath));
  equal.delete(documentId);
  const orders = completeOrders({...query, filters: filters.map(filter => [filter])}).filter(
    ({fieldPath}) => fieldPath !== documentId && !equal.has(fieldPath),
  );
  // Every field has an index of its own, and the database joins those that are ordered alike.
  if (orders.length === 0 || (orders.length === 1 && equal.size === 0)) return true;
  const fitting = indexes
    .filter(({collectionGroup}) => collectionGroup === collection)
    .flatMap(({fields}) => {
      const start = fields.length - orders.length;
      const isReversed = fields[start]?.order !== toWord(orders[0]!.direction);
      const fits = orders.every(({fieldPath, direction}, place) => {
        const field = fields[start + place];
        return field?.fieldPath === fieldPath && (field.order !== toWord(direction)) === isReversed;
      });
      const before = fields.slice(0, Math.max(start, 0)).map(({fieldPath}) => fieldPath);
      return fits && before.every(fieldPath => equal.has(fieldPath)) ? [before] : [];
    });
  const covered = new Set(fitting.flat());
  return fitting.length > 0 && [...equal].every(fieldPath => covered.has(fieldPath));
}

const toWord = (direction: 'asc' | 'desc') => (direction === 'asc' ? 'ASCENDING' : 'DESCENDING');

const describe = ({collection, filters, orders}: DocumentQuery) =>
  `${collection}: ${filters.map(group => group.map(({fieldPath, opStr}) => `${fieldPath} ${opStr}`).join(' or ')).join(', ')}; ${orders.map(({fieldPath, direction}) => `${fieldPath} ${direction}`).join(', ')}`;
