import {createAction, isAnyOf} from '@reduxjs/toolkit';

import {type RequestBond} from './requestBonds';

/**
 * The actions of an asynchronous request, apart from the work it does, so that slices can answer a request
 * without knowing the feature behind it. `boundTo` names what the answer belongs to: when that has changed
 * before the answer comes, "dropped" is dispatched in its place.
 */
export function defineRequest<Argument = void, Result = void>(type: string, ...boundTo: RequestBond[]) {
  const about = (arg: Argument, requestId = '') => ({arg, requestId});

  const pending = createAction(`${type}/pending`, (arg: Argument, requestId?: string) => ({
    payload: undefined,
    meta: about(arg, requestId),
  }));
  const fulfilled = createAction(
    `${type}/fulfilled`,
    (payload: Result, arg: Argument, requestId?: string) => ({
      payload,
      meta: about(arg, requestId),
    }),
  );
  /** The payload is the error's text. */
  const rejected = createAction(`${type}/rejected`, (payload: string, arg: Argument, requestId?: string) => ({
    payload,
    meta: about(arg, requestId),
  }));
  const dropped = createAction(`${type}/dropped`, (arg: Argument, requestId?: string) => ({
    payload: undefined,
    meta: about(arg, requestId),
  }));

  return {
    type,
    boundTo,
    pending,
    fulfilled,
    rejected,
    dropped,
    /** Matches the end of the request, whatever it was: loading flags fall here. */
    settled: isAnyOf(fulfilled, rejected, dropped),
  };
}

export type RequestDefinition<Argument, Result> = ReturnType<typeof defineRequest<Argument, Result>>;
