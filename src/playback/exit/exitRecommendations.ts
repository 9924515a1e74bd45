/*
 * Decides whether leaving the player first brings up other series, and records that it did. The
 * check reads config and store without changing them; showing them sets the very mark and count
 * that the next check reads.
 */
import {
  getRecommendedSeriesConfig,
  isExitRecsSkipEnabled,
} from '#/analytics/remoteConfig/remoteConfigGetters';
import {selectorIsRemoteConfigInit} from '#/app/state/appSelectors';
import {dispatch} from '#/core/store/appStore';
import {type RootState} from '#/core/store/RootState';
import {
  selectorRecommendedSeriesExist,
  selectorRecommendedSeriesModalHasAlreadyBeenShown,
  selectorRecommendedSeriesModalShownCount,
} from '#/library/state/recommendedSeriesSelectors';
import {
  incrementRecommendedSeriesModalShownCount,
  setRecommendedSeriesModalHasAlreadyBeenShown,
  toggleRecommendedSeriesModalShown,
} from '#/library/state/recommendedSeriesSlice';

/** Whether a viewer who leaves is shown other series first. */
export function areExitRecommendationsDue(state: RootState) {
  const {displayBeforeExitingPlayer, maxModalDisplaysPerSession} = getRecommendedSeriesConfig();
  // Until remote config is initialised the skip flag isn't read and counts as off.
  const isSkipped = selectorIsRemoteConfigInit(state) && isExitRecsSkipEnabled();
  return (
    displayBeforeExitingPlayer &&
    !isSkipped &&
    selectorRecommendedSeriesExist(state) &&
    !selectorRecommendedSeriesModalHasAlreadyBeenShown(state) &&
    selectorRecommendedSeriesModalShownCount(state) < maxModalDisplaysPerSession
  );
}

/**
 * The mark makes `areExitRecommendationsDue` false until `endPlayerVisit` takes it back. The count
 * isn't reset there: with a maximum of 2, counts 0 and 1 pass and 2 doesn't.
 */
export function showExitRecommendations() {
  dispatch(setRecommendedSeriesModalHasAlreadyBeenShown(true));
  dispatch(incrementRecommendedSeriesModalShownCount());
  dispatch(toggleRecommendedSeriesModalShown());
}
