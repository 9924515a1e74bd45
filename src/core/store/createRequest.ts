import {nanoid} from '@reduxjs/toolkit';

import {type CancelTimer} from '#/platform/clock/clock';
import {crashReporter} from '#/platform/crashReporter/crashReporter';
import {isServiceOff} from '#/platform/http/httpClient';

import {type ErrorId} from '../constants/ErrorIds';
import {tryLater} from '../network/tryLater';
import {type RequestDefinition} from './defineRequest';
import {holdBonds} from './requestBonds';
import {type AppDispatch, type RootState} from './RootState';

/** Thrown by a request that can't be made as things stand: rejects with the message, unrecorded and for good. */
export class RequestRefused extends Error {}

export type RequestContext = {
  dispatch: AppDispatch;
  getState: () => RootState;
  requestId: string;
  /** It has failed and not worked since: that was reported. */
  isRepeated: boolean;
};

type RequestOptions<Argument> = {
  /**
   * For what the app needs whatever is on the screen: a failure is followed by other tries, each after a longer wait
   * and only with a network, as long as the answer would still fit. What a screen shows is asked for by
   * `usePageRequest`.
   */
  retries: boolean;
  /** Under which a failure is recorded, the first of a row; without it none is. */
  errorId?: ErrorId;
  /** When false nothing is dispatched at all. */
  condition?: (argument: Argument, state: RootState) => boolean;
  /** What the rejection says instead of the error's text. */
  rejection?: string;
  /** What no longer fits when it comes, as after a change of language, is asked for anew. */
  asksAgain?: boolean;
};

type End<Argument, Result> = ReturnType<
  RequestDefinition<Argument, Result>['fulfilled' | 'rejected' | 'dropped']
>;

/** By request and argument. A new start takes the place of the next try. */
const nextTries = new Map<string, CancelTimer>();

/**
 * The asynchronous store action of a request. Never throws: dispatching it resolves to the action that ended it,
 * for `match`, or to nothing when its condition failed.
 */
export function createRequest<Argument, Result>(
  request: RequestDefinition<Argument, Result>,
  run: (argument: Argument, context: RequestContext) => Promise<Result> | Result,
  {retries, errorId, condition, rejection, asksAgain = false}: RequestOptions<Argument>,
) {
  async function answer(argument: Argument, context: RequestContext) {
    try {
      return {end: request.fulfilled(await run(argument, context), argument, context.requestId)};
    } catch (error) {
      const isRefused = error instanceof RequestRefused;
      if (errorId && !isRefused && !context.isRepeated) crashReporter.recordError(error, errorId);
      const text = isRefused ? error.message : (rejection ?? String(error));
      return {
        end: request.rejected(text, argument, context.requestId),
        isFinal: isRefused || isServiceOff(error),
      };
    }
  }

  /** What hasn't worked since it failed. Pages and viewers ask again, too. */
  const failing = new Set<string>();

  const start = (argument: Argument) => attempt(argument, 0);

  const attempt =
    (argument: Argument, failures: number) =>
    async (dispatch: AppDispatch, getState: () => RootState): Promise<End<Argument, Result> | undefined> => {
      if (condition && !condition(argument, getState())) return undefined;
      const key = `${request.type} ${JSON.stringify(argument)}`;
      nextTries.get(key)?.();
      nextTries.delete(key);

      const requestId = nanoid();
      const stillFits = holdBonds(request.boundTo, argument, getState);
      dispatch(request.pending(argument, requestId));
      const {end, isFinal} = await answer(argument, {
        dispatch,
        getState,
        requestId,
        isRepeated: failing.has(key),
      });
      if (request.fulfilled.match(end)) failing.delete(key);
      else if (!isFinal) failing.add(key);
      if (!stillFits()) {
        const dropped = dispatch(request.dropped(argument, requestId));
        return asksAgain ? dispatch(attempt(argument, 0)) : dropped;
      }
      if (retries && !isFinal && request.rejected.match(end))
        nextTries.set(
          key,
          tryLater(failures + 1, () => {
            if (stillFits()) void dispatch(attempt(argument, failures + 1));
          }),
        );
      return dispatch(end);
    };

  return Object.assign(start, request);
}
