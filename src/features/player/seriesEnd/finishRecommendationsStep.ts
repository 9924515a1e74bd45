import {
  areFinishRecommendationsDue,
  showFinishRecommendations,
} from '#/features/playback/exit/finishRecommendations';

import {type SeriesEndStep} from './SeriesEndStep';

export const finishRecommendationsStep: SeriesEndStep = {
  name: 'other series',
  isDue: (state, {series}) => areFinishRecommendationsDue(state, series),
  run: showFinishRecommendations,
};
