import {ONE_SECOND_IN_MS} from '#/core/constants/time';

import {type CopyKind} from '../source/Copy';
import {type LoaderStage, type PlayerLoadError} from './PlayerLoadError';

export const LOADER_DELAY_MS = ONE_SECOND_IN_MS;
export const HINT_DELAY_MS = 5 * ONE_SECOND_IN_MS;

/** One wait for an episode's first frame, with everything that is tried for it. */
export type LoadAttempt = {
  isOpen: boolean;
  /** Of the current stretch of waiting, on the monotonic clock. */
  startedAt?: number;
  waitedBeforeMs: number;
  /** The wait is suspended since then. */
  pausedAt?: number;
  showLoaderAtOnce: boolean;
  retryCount: number;
  /** Copies that had their retry. */
  retried: Set<CopyKind>;
  fallbackUsed: boolean;
  hintShown: boolean;
  lastError?: PlayerLoadError;
};

export const createLoadAttempt = (isOpen = false, showLoaderAtOnce = false): LoadAttempt => ({
  isOpen,
  waitedBeforeMs: 0,
  showLoaderAtOnce,
  retryCount: 0,
  retried: new Set(),
  fallbackUsed: false,
  hintShown: false,
});

export const getLoadWaitMs = ({startedAt, pausedAt, waitedBeforeMs}: LoadAttempt, now: number) =>
  waitedBeforeMs + (startedAt === undefined ? 0 : (pausedAt ?? now) - startedAt);

export function getLoaderStage(wait: number, showLoaderAtOnce: boolean): LoaderStage {
  if (wait >= HINT_DELAY_MS) return 'hint';
  return showLoaderAtOnce || wait >= LOADER_DELAY_MS ? 'loader' : 'none';
}

/** Quick loads without an error are no news. */
export const shouldReportLoadResult = (attempt: LoadAttempt, now: number) =>
  attempt.lastError !== undefined || getLoadWaitMs(attempt, now) >= LOADER_DELAY_MS;
