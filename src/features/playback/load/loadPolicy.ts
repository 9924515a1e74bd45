import {ONE_MINUTE_IN_MS} from '#/core/constants/time';

import {type PlayerErrorType} from './PlayerLoadError';

export type ErrorOutcome = 'wait_network' | 'fallback' | 'retry' | 'error_shown';

const TYPES_BY_CODE: Partial<Record<number, PlayerErrorType>> = {
  [-499799]: 'cdn',
  [-499985]: 'cdn',
  [-499987]: 'cdn',
  [-499960]: 'cdn',
  [-499975]: 'network',
  [-499982]: 'network',
  [-499798]: 'network',
  [-499978]: 'decoder',
  [-499977]: 'decoder',
  [-9960]: 'offline',
};

export const hasErrorCode = (code: unknown): code is number => Number.isFinite(code) && code !== 0;

export function classifyPlayerError(code: unknown): PlayerErrorType {
  if (!hasErrorCode(code)) return 'unknown';
  if (code >= -499899 && code <= -499893) return 'cdn';
  return TYPES_BY_CODE[code] ?? 'unknown';
}

export const isNetworkErrorType = (type: PlayerErrorType) => type === 'network' || type === 'offline';

type Situation = {
  errorType: PlayerErrorType;
  isOnline: boolean;
  canSwitchSource: boolean;
  /** The current copy had its retry. */
  isRetryUsed: boolean;
};

export function decideErrorOutcome({
  errorType,
  isOnline,
  canSwitchSource,
  isRetryUsed,
}: Situation): ErrorOutcome {
  if (!isOnline) return 'wait_network';
  if (errorType === 'cdn' && canSwitchSource) return 'fallback';
  if (!isRetryUsed) return 'retry';
  return canSwitchSource ? 'fallback' : 'error_shown';
}

export const getByteCdnPenaltyUntil = (now: number, minutes: number) =>
  now + Math.max(0, minutes) * ONE_MINUTE_IN_MS;

export const isByteCdnAvoided = (until: number | undefined, now: number) =>
  until !== undefined && now < until;
