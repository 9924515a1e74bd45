import {getRecommendedSeriesConfig} from '#/analytics/remoteConfig/remoteConfigGetters';
import {dispatch} from '#/core/store/appStore';
import {
  selectorAiExitSeries,
  selectorFinishRecommendedSeries,
} from '#/state/library/recommendedSeriesSelectors';
import {
  incrementRecommendedSeriesModalShownCount,
  setRecommendedSeriesModalHasAlreadyBeenShown,
  toggleFinishRecommendedSeriesModalShown,
} from '#/state/library/recommendedSeriesSlice';

import {type SeriesEndStep} from './SeriesEndStep';

export const finishRecommendationsStep: SeriesEndStep = {
  name: 'other series',
  isDue: state =>
    getRecommendedSeriesConfig().displayOnSeriesCompletion &&
    [...selectorFinishRecommendedSeries(state), ...selectorAiExitSeries(state)].length > 0,
  run() {
    dispatch(incrementRecommendedSeriesModalShownCount());
    dispatch(toggleFinishRecommendedSeriesModalShown());
    dispatch(setRecommendedSeriesModalHasAlreadyBeenShown(true));
  },
};
