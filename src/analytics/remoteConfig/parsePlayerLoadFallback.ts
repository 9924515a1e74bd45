import {isPlainObject} from '#/core/isPlainObject';

import {type PlayerLoadFallbackConfig} from './configRecords';
import {toNumber} from './toNumber';

export function parsePlayerLoadFallback(
  configured: unknown,
  fallback: PlayerLoadFallbackConfig,
): PlayerLoadFallbackConfig {
  const {enabled, awsFallback, ...numbers} = isPlainObject(configured) ? configured : {};
  const penaltyMinutes = toNumber(numbers.penaltyMinutes);
  const openTimeoutSeconds = toNumber(numbers.openTimeoutSeconds);
  return {
    enabled: enabled === true,
    awsFallback: awsFallback !== false,
    penaltyMinutes:
      Number.isFinite(penaltyMinutes) && penaltyMinutes >= 0 ? penaltyMinutes : fallback.penaltyMinutes,
    openTimeoutSeconds:
      Number.isFinite(openTimeoutSeconds) && openTimeoutSeconds > 0
        ? openTimeoutSeconds
        : fallback.openTimeoutSeconds,
  };
}
