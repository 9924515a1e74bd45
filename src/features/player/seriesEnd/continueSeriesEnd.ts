import {getState} from '#/core/store/appStore';

import {continuationStep} from './continuationStep';
import {finishRecommendationsStep} from './finishRecommendationsStep';
import {homeStep} from './homeStep';
import {postPlayStep} from './postPlayStep';
import {reactionToastStep} from './reactionToastStep';
import {sheetStep} from './sheetStep';
import {type SeriesEnd, type SeriesEndStep} from './SeriesEndStep';
import {teaserStep} from './teaserStep';

/** What a viewer is offered after the last episode: the first that applies. A feature adds its own here. */
const seriesEndSteps: readonly SeriesEndStep[] = [
  sheetStep,
  reactionToastStep,
  continuationStep,
  postPlayStep,
  teaserStep,
  finishRecommendationsStep,
  homeStep,
];

export const continueSeriesEnd = (end: SeriesEnd): void =>
  seriesEndSteps.find(({isDue}) => isDue(getState(), end))?.run(end, () => continueSeriesEnd(end));
