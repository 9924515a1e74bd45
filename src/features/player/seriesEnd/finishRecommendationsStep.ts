import {getRecommendedSeriesConfig} from '#/analytics/remoteConfig/remoteConfigGetters';
import {dispatch} from '#/core/store/appStore';
import {getFinishRecommendations} from '#/features/library/recommendations/getFinishRecommendations';
import {
  incrementRecommendedSeriesModalShownCount,
  setRecommendedSeriesModalHasAlreadyBeenShown,
  toggleFinishRecommendedSeriesModalShown,
} from '#/state/library/recommendedSeriesSlice';

import {type SeriesEndStep} from './SeriesEndStep';

export const finishRecommendationsStep: SeriesEndStep = {
  name: 'other series',
  isDue: (state, {series}) =>
    getRecommendedSeriesConfig().displayOnSeriesCompletion &&
    getFinishRecommendations(state, series).recommendedSeries.length > 0,
  run() {
    dispatch(incrementRecommendedSeriesModalShownCount());
    dispatch(toggleFinishRecommendedSeriesModalShown());
    dispatch(setRecommendedSeriesModalHasAlreadyBeenShown(true));
  },
};
