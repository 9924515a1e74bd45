import {
  getExclusiveTeaserSeries,
  isExclusiveTeaserTestArm,
} from '#/analytics/remoteConfig/remoteConfigGetters';
import {type RootState} from '#/core/store/RootState';
import {selectorIsShouldShowAlternativeEpisodes} from '#/features/catalogue/series/alternativeEpisodes';
import {selectorIsRemoteConfigInit} from '#/state/app/appSelectors';
import {getServerNow} from '#/state/app/getServerNow';
import {
  selectorExclusiveTeaser,
  selectorIsExclusiveTeaserAccountRestored,
} from '#/state/catalogue/exclusiveTeaserSelectors';

import {decideFinale, isTeaserStepDue} from './teaserRules';

/** What is written down has no fractions of a millisecond. */
export const getWholeServerNow = (state: RootState) => Math.round(getServerNow(state));

/** What the end of the series starts. */
export function selectFinaleDecision(state: RootState, seriesId: string): ReturnType<typeof decideFinale> {
  if (!selectorIsRemoteConfigInit(state)) return {};
  return decideFinale({
    teaser: selectorExclusiveTeaser(state),
    seriesId,
    isContinued:
      getExclusiveTeaserSeries().some(entry => entry.seriesId === seriesId) &&
      !selectorIsShouldShowAlternativeEpisodes(state, seriesId),
    isTestArm: isExclusiveTeaserTestArm(),
    isAccountRestored: selectorIsExclusiveTeaserAccountRestored(state),
    now: getWholeServerNow(state),
  });
}

export const selectIsTeaserStepDue = (state: RootState, seriesId: string) =>
  isTeaserStepDue(selectorExclusiveTeaser(state), seriesId, getWholeServerNow(state));
