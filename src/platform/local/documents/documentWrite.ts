import {type Fields} from '#/platform/documents/DocumentDatabase';
import {DocumentDatabaseError} from '#/platform/documents/DocumentDatabaseError';
import {isFieldValue, type FieldValue} from '#/platform/documents/fieldValues';
import {type Timestamp} from '#/platform/documents/Timestamp';

import {compareValues, copyFields, copyValue, isMap} from './fieldData';

/** Plain data, so that a write can wait in storage. */
export type DocumentWrite =
  {kind: 'set' | 'merge' | 'update'; path: string; fields: Fields} | {kind: 'delete'; path: string};

type Assignment = [path: readonly string[], value: unknown];

/** The document after the write; null when there is none. `now` is unknown until the server has it. */
export function applyWrite(
  write: DocumentWrite,
  existing: Fields | null,
  now: Timestamp | null,
): Fields | null {
  switch (write.kind) {
    case 'delete':
      return null;
    case 'set':
      return assign({}, leaves(write.fields), now);
    case 'merge':
      return assign(copyFields(existing ?? {}), leaves(write.fields), now);
    case 'update': {
      if (!existing) throw new DocumentDatabaseError('not-found', `No document to update: ${write.path}`);
      const assignments = Object.entries(write.fields).flatMap(([path, value]): Assignment[] => {
        const names = path.split('.');
        // A map replaces the stored one, so it starts empty.
        return isLeaf(value) ? [[names, value]] : [[names, {}], ...leaves(value as Fields, names)];
      });
      return assign(copyFields(existing), assignments, now);
    }
  }
}

const isLeaf = (value: unknown) => !isMap(value) || isFieldValue(value) || Object.keys(value).length === 0;

const leaves = (fields: Fields, parents: readonly string[] = []): Assignment[] =>
  Object.entries(fields).flatMap(([name, value]): Assignment[] => {
    const path = [...parents, name];
    return isLeaf(value) ? [[path, value]] : leaves(value as Fields, path);
  });

function assign(document: Fields, assignments: readonly Assignment[], now: Timestamp | null) {
  for (const [path, value] of assignments) {
    let map = document;
    for (const name of path.slice(0, -1)) {
      if (!isMap(map[name])) map[name] = {};
      map = map[name] as Fields;
    }
    const name = path[path.length - 1]!;
    if (!isFieldValue(value)) map[name] = copyValue(value);
    else if (value.__fieldValue__ === 'delete') delete map[name];
    else map[name] = resolve(value, map[name], now);
  }
  return document;
}

function resolve(value: Exclude<FieldValue, {__fieldValue__: 'delete'}>, stored: unknown, now: unknown) {
  switch (value.__fieldValue__) {
    case 'serverTimestamp':
      return now;
    case 'increment':
      return (typeof stored === 'number' ? stored : 0) + value.by;
    case 'arrayUnion': {
      const list: unknown[] = Array.isArray(stored) ? [...stored] : [];
      for (const item of value.values) {
        if (!list.some(held => compareValues(held, item) === 0)) list.push(copyValue(item));
      }
      return list;
    }
  }
}
