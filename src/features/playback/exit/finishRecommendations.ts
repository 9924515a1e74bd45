import {getRecommendedSeriesConfig} from '#/analytics/remoteConfig/remoteConfigGetters';
import {dispatch} from '#/core/store/appStore';
import {type RootState} from '#/core/store/RootState';
import {getFinishRecommendations} from '#/features/library/recommendations/getFinishRecommendations';
import {selectorCurrentSeries} from '#/state/catalogue/seriesSelectors';
import {
  incrementRecommendedSeriesModalShownCount,
  setRecommendedSeriesModalHasAlreadyBeenShown,
  toggleFinishRecommendedSeriesModalShown,
} from '#/state/library/recommendedSeriesSlice';

/** Whether a viewer who has finished the series, or the movie, is shown others. */
export const areFinishRecommendationsDue = (state: RootState, series = selectorCurrentSeries(state)) =>
  getRecommendedSeriesConfig().displayOnSeriesCompletion &&
  getFinishRecommendations(state, series).recommendedSeries.length > 0;

export function showFinishRecommendations() {
  dispatch(incrementRecommendedSeriesModalShownCount());
  dispatch(toggleFinishRecommendedSeriesModalShown());
  dispatch(setRecommendedSeriesModalHasAlreadyBeenShown(true));
}
