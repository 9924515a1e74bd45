import {
  getRecommendedSeriesConfig,
  isExitRecsSkipEnabled,
} from '#/analytics/remoteConfig/remoteConfigGetters';
import {dispatch} from '#/core/store/appStore';
import {type RootState} from '#/core/store/RootState';
import {getFinishRecommendations} from '#/features/library/recommendations/getFinishRecommendations';
import {selectorIsRemoteConfigInit} from '#/state/app/appSelectors';
import {selectorCurrentSeries} from '#/state/catalogue/seriesSelectors';
import {
  selectorRecommendedSeriesModalHasAlreadyBeenShown,
  selectorRecommendedSeriesModalShownCount,
} from '#/state/library/recommendedSeriesSelectors';
import {
  incrementRecommendedSeriesModalShownCount,
  setRecommendedSeriesModalHasAlreadyBeenShown,
  toggleRecommendedSeriesModalShown,
} from '#/state/library/recommendedSeriesSlice';

/** Whether a viewer who leaves is shown other series first. */
export function areExitRecommendationsDue(state: RootState) {
  const {displayBeforeExitingPlayer, maxModalDisplaysPerSession} = getRecommendedSeriesConfig();
  const isSkipped = selectorIsRemoteConfigInit(state) && isExitRecsSkipEnabled();
  return (
    displayBeforeExitingPlayer &&
    !isSkipped &&
    !selectorRecommendedSeriesModalHasAlreadyBeenShown(state) &&
    selectorRecommendedSeriesModalShownCount(state) < maxModalDisplaysPerSession &&
    getFinishRecommendations(state, selectorCurrentSeries(state)).recommendedSeries.length > 0
  );
}

export function showExitRecommendations() {
  dispatch(setRecommendedSeriesModalHasAlreadyBeenShown(true));
  dispatch(incrementRecommendedSeriesModalShownCount());
  dispatch(toggleRecommendedSeriesModalShown());
}
