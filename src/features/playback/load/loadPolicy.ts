import {ONE_MINUTE_IN_MS} from '#/core/constants/time';
import {type VideoErrorType} from '#/platform/video/VideoFailure';

export type ErrorOutcome = 'wait_network' | 'fallback' | 'retry' | 'error_shown';

export const isNetworkErrorType = (type: VideoErrorType) => type === 'network' || type === 'offline';

type Situation = {
  errorType: VideoErrorType;
  isOnline: boolean;
  /** Of the copy that failed. */
  needsNetwork: boolean;
  canSwitchSource: boolean;
  /** The current copy had its retry. */
  isRetryUsed: boolean;
};

export function decideErrorOutcome({
  errorType,
  isOnline,
  needsNetwork,
  canSwitchSource,
  isRetryUsed,
}: Situation): ErrorOutcome {
  // What can't be decoded, or lies on the device, is no better with a network.
  if (!isOnline) return needsNetwork && errorType !== 'decoder' ? 'wait_network' : 'error_shown';
  if (errorType === 'cdn' && canSwitchSource) return 'fallback';
  if (!isRetryUsed) return 'retry';
  return canSwitchSource ? 'fallback' : 'error_shown';
}

export const getByteCdnPenaltyUntil = (now: number, minutes: number) =>
  now + Math.max(0, minutes) * ONE_MINUTE_IN_MS;

export const isByteCdnAvoided = (until: number | undefined, now: number) =>
  until !== undefined && now < until;
