/*
 * A step for the end of a series that offers other series. It is due if the config allows it and
 * at least one of two lists has an entry.
 */
import {getRecommendedSeriesConfig} from '#/analytics/remoteConfig/remoteConfigGetters';
import {dispatch} from '#/core/store/appStore';
import {
  selectorAiExitSeries,
  selectorFinishRecommendedSeries,
} from '#/library/state/recommendedSeriesSelectors';
import {
  incrementRecommendedSeriesModalShownCount,
  setRecommendedSeriesModalHasAlreadyBeenShown,
  toggleFinishRecommendedSeriesModalShown,
} from '#/library/state/recommendedSeriesSlice';

import {type SeriesEndStep} from './SeriesEndStep';

export const finishRecommendationsStep: SeriesEndStep = {
  name: 'other series',
  isDue: state =>
    getRecommendedSeriesConfig().displayOnSeriesCompletion &&
    [...selectorFinishRecommendedSeries(state), ...selectorAiExitSeries(state)].length > 0,
  // The count and the mark are the ones `areExitRecommendationsDue` reads, so leaving afterwards
  // doesn't bring up recommendations again in the same visit.
  run() {
    dispatch(incrementRecommendedSeriesModalShownCount());
    dispatch(toggleFinishRecommendedSeriesModalShown());
    dispatch(setRecommendedSeriesModalHasAlreadyBeenShown(true));
  },
};
