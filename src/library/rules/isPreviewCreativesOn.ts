import {isRecsPreviewCreativesEnabled} from '#/analytics/remoteConfig/remoteConfigGetters';
import {selectorIsRemoteConfigInit} from '#/app/state/appSelectors';
import {type RootState} from '#/core/store/RootState';

/** Recommendations play clips made to advertise the series. */
export const isPreviewCreativesOn = (state: RootState) =>
  selectorIsRemoteConfigInit(state) && isRecsPreviewCreativesEnabled();
