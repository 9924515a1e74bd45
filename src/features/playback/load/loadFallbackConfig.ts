import {type PlayerLoadFallbackConfig} from '#/analytics/remoteConfig/configRecords';
import {getPlayerLoadFallbackConfig} from '#/analytics/remoteConfig/remoteConfigGetters';
import {type RootState} from '#/core/store/RootState';
import {selectorIsRemoteConfigInit} from '#/state/app/appSelectors';
import {getServerNow} from '#/state/app/getServerNow';
import {selectorByteCdnPenaltyUntil} from '#/state/playback/playerSelectors';

import {isByteCdnAvoided} from './loadPolicy';

const OFF: PlayerLoadFallbackConfig = {
  enabled: false,
  awsFallback: false,
  penaltyMinutes: 0,
  openTimeoutSeconds: Infinity,
};

/** Everything is off until remote configuration is there. */
export const getLoadFallbackConfig = (state: RootState) =>
  selectorIsRemoteConfigInit(state) ? getPlayerLoadFallbackConfig() : OFF;

/** The vendor's copy of the series failed lately: the plain one plays meanwhile. */
export function isSeriesByteCdnAvoided(state: RootState, seriesId: string) {
  if (!isByteCdnAvoided(selectorByteCdnPenaltyUntil(state, seriesId), getServerNow(state))) return false;
  const {enabled, awsFallback} = getLoadFallbackConfig(state);
  return enabled && awsFallback;
}
