import {type Reducer} from '@reduxjs/toolkit';

import {crashReporter} from '#/platform/crashReporter/crashReporter';

import {ErrorIds} from '../constants/ErrorIds';
import {pickFields} from './pickFields';
import {type SlicePersistence} from './SlicePersistence';

type StoredSlice<State extends object> = {reducer: Reducer<State>; persistence: SlicePersistence<State>};

// Slices differ in their states; each is only ever met with its own.
// eslint-disable-next-line @typescript-eslint/no-explicit-any
export type StoredSlices = Record<string, StoredSlice<any>>;

type Slice = Record<string, unknown>;

const texts = new WeakMap<object, string>();

/** State never changes in place: what was written once needs no writing out again. */
function toText(value: object) {
  let text = texts.get(value);
  if (text === undefined) {
    text = JSON.stringify(value);
    texts.set(value, text);
  }
  return text;
}

const isObject = (value: unknown): value is object => typeof value === 'object' && value !== null;

const join = (entries: (readonly [string, string | undefined])[]) =>
  `{${entries.flatMap(([name, text]) => (text === undefined ? [] : [`${JSON.stringify(name)}:${text}`])).join()}}`;

/** Big fields are lists and tables of records: one changed record leaves the others' texts as they are. */
function fieldToText(value: unknown) {
  if (Array.isArray(value))
    return `[${value.map(item => (isObject(item) ? toText(item) : (JSON.stringify(item) ?? 'null'))).join()}]`;
  if (!isObject(value)) return JSON.stringify(value);
  return join(
    Object.entries(value).map(([key, item]) => [key, isObject(item) ? toText(item) : JSON.stringify(item)]),
  );
}

const getInitialState = ({reducer}: StoredSlice<Slice>) => reducer(undefined, {type: 'initial'});

function getStoredFields(slice: StoredSlice<Slice>) {
  const {persistence} = slice;
  if ('kept' in persistence) return persistence.kept;
  return Object.keys(getInitialState(slice)).filter(field => !persistence.transient.includes(field));
}

/** The state as JSON, without what ends with the launch, and if need be without what servers hold as well. */
export function stateToText(state: Slice, slices: StoredSlices, {withCaches}: {withCaches: boolean}) {
  return join(
    Object.entries(slices).map(([name, slice]) => {
      const {trim, caches} = slice.persistence;
      const dropped = withCaches ? [] : caches;
      if (dropped === 'all') return [name, undefined];
      const fields = getStoredFields(slice).filter(field => !dropped?.includes(field));
      if (fields.length === 0) return [name, undefined];
      const kept = (trim ? trim(state[name]) : state[name]) as Slice;
      return [name, join(fields.map(field => [field, fieldToText(kept[field])]))];
    }),
  );
}

function restoreSlice(slice: StoredSlice<Slice>, stored: Slice) {
  const fields = getStoredFields(slice).filter(field => stored[field] !== undefined);
  const restored = {...getInitialState(slice), ...pickFields(stored, fields)};
  return slice.persistence.trim?.(restored) ?? restored;
}

/** What of the stored state is still good. A slice that isn't starts anew, the others don't suffer from it. */
export function textToState(text: string, slices: StoredSlices): Record<string, Slice> {
  const state: Record<string, Slice> = {};
  try {
    const stored = JSON.parse(text) as Record<string, unknown>;
    for (const [name, slice] of Object.entries(slices)) {
      const storedSlice = stored[name];
      if (!isObject(storedSlice)) continue;
      try {
        state[name] = restoreSlice(slice, storedSlice as Slice);
      } catch (error) {
        crashReporter.recordError(error, ErrorIds.persistHealthReadFailed);
      }
    }
  } catch (error) {
    crashReporter.recordError(error, ErrorIds.persistHealthReadFailed);
  }
  return state;
}
