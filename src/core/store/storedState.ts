import {type Reducer} from '@reduxjs/toolkit';

import {crashReporter} from '#/platform/crashReporter/crashReporter';

import {ErrorIds} from '../constants/ErrorIds';
import {pickFields} from './pickFields';
import {replay} from './replay';
import {type SlicePersistence} from './SlicePersistence';

type StoredSlice<State extends object> = {reducer: Reducer<State>; persistence: SlicePersistence<State>};

// Slices differ in their states; each is only ever met with its own.
// eslint-disable-next-line @typescript-eslint/no-explicit-any
type StoredSlices = Record<string, StoredSlice<any>>;

type Slice = Record<string, unknown>;

function getStoredFields(slice: StoredSlice<Slice>) {
  const {persistence} = slice;
  if ('kept' in persistence) return persistence.kept;
  return Object.keys(replay(slice.reducer)).filter(field => !persistence.transient.includes(field));
}

function toText(slice: StoredSlice<Slice>, state: Slice, part: 'own' | 'caches') {
  const {caches = [], trim} = slice.persistence;
  const isCache = (field: string) => caches === 'all' || caches.includes(field);
  const fields = getStoredFields(slice).filter(field => isCache(field) === (part === 'caches'));
  return JSON.stringify(pickFields(trim?.(state) ?? state, fields));
}

const ownTexts = new WeakMap<object, string>();

/** All that only this device knows, as JSON. Only slices that are new since the last time are written out again. */
export function toOwnText(state: Slice, slices: StoredSlices) {
  const entries = Object.entries(slices).map(([name, slice]) => {
    const sliceState = state[name] as Slice;
    const text = ownTexts.get(sliceState) ?? toText(slice, sliceState, 'own');
    ownTexts.set(sliceState, text);
    return `"${name}":${text}`;
  });
  return `{${entries.join()}}`;
}

export const toCacheText = (state: Slice, slice: StoredSlice<Slice>) => toText(slice, state, 'caches');

/** What JSON still says; nothing when it is damaged. */
function parse(text: string | undefined): Slice {
  if (!text) return {};
  try {
    return JSON.parse(text) as Slice;
  } catch (error) {
    crashReporter.recordError(error, ErrorIds.persistHealthReadFailed);
    return {};
  }
}

/** The slices that the texts hold. One that is damaged starts anew, the others don't suffer from it. */
export function fromTexts(
  ownText: string | undefined,
  getCacheText: (name: string, own: Slice) => string | undefined,
  slices: StoredSlices,
) {
  const own = parse(ownText);
  const state: Record<string, Slice> = {};
  for (const [name, slice] of Object.entries(slices)) {
    try {
      const stored = {...(own[name] as Slice), ...parse(slice.persistence.caches && getCacheText(name, own))};
      const fields = getStoredFields(slice).filter(field => stored[field] !== undefined);
      if (fields.length === 0) continue;
      const restored = {...replay(slice.reducer), ...pickFields(stored, fields)};
      state[name] = slice.persistence.trim?.(restored) ?? restored;
    } catch (error) {
      crashReporter.recordError(error, ErrorIds.persistHealthReadFailed);
    }
  }
  return state;
}
