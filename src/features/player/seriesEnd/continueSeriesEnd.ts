import {getState} from '#/core/store/appStore';

import {finishRecommendationsStep} from './finishRecommendationsStep';
import {homeStep} from './homeStep';
import {postPlayStep} from './postPlayStep';
import {reactionToastStep} from './reactionToastStep';
import {type SeriesEnd, type SeriesEndStep} from './SeriesEndStep';

/** What a viewer is offered after the last episode: the first that applies. A feature adds its own here. */
const seriesEndSteps: readonly SeriesEndStep[] = [
  reactionToastStep,
  postPlayStep,
  finishRecommendationsStep,
  homeStep,
];

export const continueSeriesEnd = (end: SeriesEnd): void =>
  seriesEndSteps.find(({isDue}) => isDue(getState(), end))?.run(end, () => continueSeriesEnd(end));
