import {getRecommendedSeriesConfig} from '#/analytics/remoteConfig/remoteConfigGetters';
import {dispatch} from '#/core/store/appStore';
import {type RootState} from '#/core/store/RootState';
import {
  selectorAiExitSeries,
  selectorFinishRecommendedSeries,
} from '#/state/library/recommendedSeriesSelectors';
import {
  incrementRecommendedSeriesModalShownCount,
  setRecommendedSeriesModalHasAlreadyBeenShown,
  toggleFinishRecommendedSeriesModalShown,
} from '#/state/library/recommendedSeriesSlice';

export const areFinishRecommendationsDue = (state: RootState) =>
  getRecommendedSeriesConfig().displayOnSeriesCompletion &&
  [...selectorFinishRecommendedSeries(state), ...selectorAiExitSeries(state)].length > 0;

export function showFinishRecommendations() {
  dispatch(incrementRecommendedSeriesModalShownCount());
  dispatch(toggleFinishRecommendedSeriesModalShown());
  dispatch(setRecommendedSeriesModalHasAlreadyBeenShown(true));
}
