import {type Reducer} from '@reduxjs/toolkit';

import {crashReporter} from '#/platform/crashReporter/crashReporter';

import {ErrorIds} from '../constants/ErrorIds';
import {recordOf, type Shape} from '../documents/Shape';
import {isSame, joinStored} from './joinStored';
import {pickFields} from './pickFields';
import {replay} from './replay';
import {type SlicePersistence} from './SlicePersistence';

type StoredSlice<State extends object> = {reducer: Reducer<State>; persistence: SlicePersistence<State>};

// Slices differ in their states; each is only ever met with its own.
// eslint-disable-next-line @typescript-eslint/no-explicit-any
type StoredSlices = Record<string, StoredSlice<any>>;

type Slice = Record<string, unknown>;

const getFields = ({persistence}: StoredSlice<Slice>, fate: 'kept' | 'cache') =>
  Object.keys(persistence.fields).filter(field => persistence.fields[field] === fate);

export const hasCaches = (slice: StoredSlice<Slice>) => getFields(slice, 'cache').length > 0;

function toText(slice: StoredSlice<Slice>, state: Slice, fate: 'kept' | 'cache') {
  const trimmed = slice.persistence.trim?.(state) ?? state;
  return JSON.stringify(pickFields(trimmed, getFields(slice, fate)));
}

const ownTexts = new WeakMap<object, string>();

/** All that only this device knows, as JSON. Only slices that are new since the last time are written out again. */
export function toOwnText(state: Slice, slices: StoredSlices) {
  const entries = Object.entries(slices).map(([name, slice]) => {
    const sliceState = state[name] as Slice;
    const text = ownTexts.get(sliceState) ?? toText(slice, sliceState, 'kept');
    ownTexts.set(sliceState, text);
    return `"${name}":${text}`;
  });
  return `{${entries.join()}}`;
}

export const toCacheText = (state: Slice, slice: StoredSlice<Slice>) => toText(slice, state, 'cache');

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

const toKind = (value: unknown) => (Array.isArray(value) ? 'list' : value === null ? 'null' : typeof value);

/** An earlier version may have stored something else under the name. Where a field begins empty, anything may follow. */
function isOfSameKind(stored: unknown, initial: unknown) {
  const [kind, wanted] = [toKind(stored), toKind(initial)];
  return kind === wanted || wanted === 'null' || wanted === 'undefined';
}

function restoreSlice(slice: StoredSlice<Slice>, own: Slice, cached: Slice) {
  const initial = replay(slice.reducer);
  const stored = {
    ...pickFields(own, getFields(slice, 'kept')),
    ...pickFields(cached, getFields(slice, 'cache')),
  };
  const entries = Object.entries(stored).filter(([, value]) => value !== undefined);
  const fitting = entries.filter(([field, value]) => isOfSameKind(value, initial[field]));
  if (fitting.length < entries.length)
    crashReporter.recordError(
      new Error('Stored fields are of another kind'),
      ErrorIds.persistHealthReadFailed,
    );
  if (fitting.length === 0) return undefined;
  const readDocuments = recordOf((slice.persistence.documents ?? {}) as Shape<Slice>);
  const restored = readDocuments({...initial, ...Object.fromEntries(fitting)}, '') ?? initial;
  return slice.persistence.trim?.(restored) ?? restored;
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
      const cached = hasCaches(slice) ? parse(getCacheText(name, own)) : {};
      const restored = restoreSlice(slice, (own[name] as Slice | undefined) ?? {}, cached);
      if (restored) state[name] = restored;
    } catch (error) {
      crashReporter.recordError(error, ErrorIds.persistHealthReadFailed);
    }
  }
  return state;
}

export const parseUserId = (ownText: string | undefined) =>
  (parse(ownText) as {User?: {user?: {userId?: string}}}).User?.user?.userId;

/**
 * The slices that another window of the app has changed, joined with what changed here since both knew
 * `knownText`.
 */
export function findNews(state: Slice, slices: StoredSlices, ownText: string, knownText: string | undefined) {
  const own = parse(toOwnText(state, slices)) as Record<string, Slice>;
  const joined = joinStored(own, parse(ownText), parse(knownText)) as Record<string, Slice>;
  const news: Record<string, Slice> = {};
  for (const [name, slice] of Object.entries(slices)) {
    const fields = getFields(slice, 'kept').filter(
      field =>
        // A window that was opened before an update doesn't know it.
        joined[name]?.[field] !== undefined &&
        !isSame(joined[name][field], own[name]?.[field]) &&
        isOfSameKind(joined[name][field], replay(slice.reducer)[field]),
    );
    if (fields.length > 0)
      news[name] = {...(state[name] as Slice), ...pickFields(joined[name] ?? {}, fields)};
  }
  return news;
}

/** The state as it would be without any copy of what servers hold, and without all that `isGivenUp` slices keep. */
export function withoutCaches(state: Slice, slices: StoredSlices, isGivenUp: (name: string) => boolean) {
  const entries = Object.entries(slices).map(([name, slice]) => {
    const fields = [...getFields(slice, 'cache'), ...(isGivenUp(name) ? getFields(slice, 'kept') : [])];
    return [name, {...(state[name] as Slice), ...pickFields(replay(slice.reducer), fields)}];
  });
  return Object.fromEntries(entries) as Slice;
}
