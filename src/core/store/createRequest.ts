import {nanoid} from '@reduxjs/toolkit';

import {crashReporter} from '#/platform/crashReporter/crashReporter';

import {type ErrorId} from '../constants/ErrorIds';
import {type RequestDefinition} from './defineRequest';
import {holdBonds} from './requestBonds';
import {type AppDispatch, type RootState} from './RootState';

/** Thrown by a request that can't be made as things stand: rejects with the message, is not recorded. */
export class RequestRefused extends Error {}

export type RequestContext = {dispatch: AppDispatch; getState: () => RootState; requestId: string};

type RequestOptions<Argument> = {
  /** Under which a failure is recorded; without it none is. */
  errorId?: ErrorId;
  /** When false nothing is dispatched at all. */
  condition?: (argument: Argument, state: RootState) => boolean;
  /** What the rejection says instead of the error's text. */
  rejection?: string;
};

type StartRequest = (argument: unknown) => (dispatch: AppDispatch, getState: () => RootState) => unknown;

const requests = new Map<string, StartRequest>();

/** For running again a request that is only known by its type and argument. */
export const findRequest = (type: string) => requests.get(type);

/**
 * The asynchronous store action of a request. Never throws: dispatching it resolves to the action that ended it,
 * for `match`, or to nothing when its condition failed.
 */
export function createRequest<Argument, Result>(
  request: RequestDefinition<Argument, Result>,
  run: (argument: Argument, context: RequestContext) => Promise<Result> | Result,
  {errorId, condition, rejection}: RequestOptions<Argument> = {},
) {
  async function answer(argument: Argument, context: RequestContext) {
    try {
      return request.fulfilled(await run(argument, context), argument, context.requestId);
    } catch (error) {
      const isRefused = error instanceof RequestRefused;
      if (errorId && !isRefused) crashReporter.recordError(error, errorId);
      const text = isRefused ? error.message : (rejection ?? String(error));
      return request.rejected(text, argument, context.requestId);
    }
  }

  const start = (argument: Argument) => async (dispatch: AppDispatch, getState: () => RootState) => {
    if (condition && !condition(argument, getState())) return undefined;
    const requestId = nanoid();
    const stillFits = holdBonds(request.boundTo, getState);
    dispatch(request.pending(argument, requestId));
    const end = await answer(argument, {dispatch, getState, requestId});
    return dispatch(stillFits() ? end : request.dropped(argument, requestId));
  };
  requests.set(request.type, start as StartRequest);
  return Object.assign(start, request);
}
