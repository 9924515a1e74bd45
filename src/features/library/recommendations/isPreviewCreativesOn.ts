import {isRecsPreviewCreativesEnabled} from '#/analytics/remoteConfig/remoteConfigGetters';
import {type RootState} from '#/core/store/RootState';
import {selectorIsRemoteConfigInit} from '#/state/app/appSelectors';

/** Recommendations play clips made to advertise the series. */
export const isPreviewCreativesOn = (state: RootState) =>
  selectorIsRemoteConfigInit(state) && isRecsPreviewCreativesEnabled();
