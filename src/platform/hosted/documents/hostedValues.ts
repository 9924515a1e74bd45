import {type Fields} from '#/platform/documents/DocumentDatabase';
import {isFieldValue, type FieldValue} from '#/platform/documents/fieldValues';
import {isTimestamp} from '#/platform/documents/Timestamp';

import {
  arrayUnion,
  deleteField,
  increment,
  serverTimestamp,
  Timestamp,
  type DocumentData,
} from './firestoreSdk';

const isPlain = (value: unknown): value is Fields =>
  typeof value === 'object' && value !== null && Object.getPrototypeOf(value) === Object.prototype;

const mapValues = (fields: Fields, convert: (value: unknown) => unknown) =>
  Object.fromEntries(Object.entries(fields).map(([name, value]) => [name, convert(value)]));

/** The client has classes where the app has plain records. */
export function toHosted(value: unknown): unknown {
  if (isFieldValue(value)) return toHostedFieldValue(value);
  if (Array.isArray(value)) return value.map(toHosted);
  if (!isPlain(value)) return value;
  if (isTimestamp(value)) return new Timestamp(value.seconds, value.nanoseconds);
  return mapValues(value, toHosted);
}

export const toHostedFields = (fields: Fields) => mapValues(fields, toHosted) as DocumentData;

function toHostedFieldValue(value: FieldValue) {
  switch (value.__fieldValue__) {
    case 'delete':
      return deleteField();
    case 'serverTimestamp':
      return serverTimestamp();
    case 'increment':
      return increment(value.by);
    case 'arrayUnion':
      return arrayUnion(...value.values.map(toHosted));
  }
}

function fromHosted(value: unknown): unknown {
  if (value instanceof Timestamp) return {seconds: value.seconds, nanoseconds: value.nanoseconds};
  if (Array.isArray(value)) return value.map(fromHosted);
  return isPlain(value) ? mapValues(value, fromHosted) : value;
}

export const fromHostedFields = (fields: DocumentData): Fields => mapValues(fields, fromHosted);
