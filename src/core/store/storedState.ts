import {type Reducer} from '@reduxjs/toolkit';

import {crashReporter} from '#/platform/crashReporter/crashReporter';

import {ErrorIds} from '../constants/ErrorIds';
import {pickFields} from './pickFields';
import {replay} from './replay';
import {type SlicePersistence} from './SlicePersistence';

type StoredSlice<State extends object> = {reducer: Reducer<State>; persistence: SlicePersistence<State>};

// Slices differ in their states; each is only ever met with its own.
// eslint-disable-next-line @typescript-eslint/no-explicit-any
export type StoredSlices = Record<string, StoredSlice<any>>;

type Slice = Record<string, unknown>;

const isObject = (value: unknown): value is object => typeof value === 'object' && value !== null;

function getStoredFields(slice: StoredSlice<Slice>) {
  const {persistence} = slice;
  if ('kept' in persistence) return persistence.kept;
  return Object.keys(replay(slice.reducer)).filter(field => !persistence.transient.includes(field));
}

function sliceToText(slice: StoredSlice<Slice>, state: Slice, withCaches: boolean) {
  const {caches = [], trim} = slice.persistence;
  const isDropped = (field: string) => !withCaches && (caches === 'all' || caches.includes(field));
  const fields = getStoredFields(slice).filter(field => !isDropped(field));
  return JSON.stringify(pickFields(trim?.(state) ?? state, fields));
}

const texts = new WeakMap<object, string>();

/**
 * The state as JSON, without what ends with the launch, and if need be without what servers hold as well. State
 * never changes in place: only slices that are new since the last time are written out again.
 */
export function stateToText(state: Slice, slices: StoredSlices, {withCaches}: {withCaches: boolean}) {
  const entries = Object.entries(slices).map(([name, slice]) => {
    const sliceState = state[name] as Slice;
    const text = (withCaches && texts.get(sliceState)) || sliceToText(slice, sliceState, withCaches);
    if (withCaches) texts.set(sliceState, text);
    return `"${name}":${text}`;
  });
  return `{${entries.join()}}`;
}

function restoreSlice(slice: StoredSlice<Slice>, stored: Slice) {
  const fields = getStoredFields(slice).filter(field => stored[field] !== undefined);
  const restored = {...replay(slice.reducer), ...pickFields(stored, fields)};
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
