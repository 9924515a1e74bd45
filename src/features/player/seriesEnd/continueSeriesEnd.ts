import {getState} from '#/core/store/appStore';

import {finishRecommendationsStep} from './finishRecommendationsStep';
import {homeStep} from './homeStep';
import {type SeriesEnd, type SeriesEndStep} from './SeriesEndStep';

/** What a viewer is offered after the last episode: the first that applies. A feature adds its own here. */
const seriesEndSteps: readonly SeriesEndStep[] = [finishRecommendationsStep, homeStep];

export const continueSeriesEnd = (end: SeriesEnd) =>
  seriesEndSteps.find(({isDue}) => isDue(getState(), end))?.run(end);
