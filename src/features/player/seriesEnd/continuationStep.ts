import {startExclusiveTeaser} from '#/features/postplay/teaser/teaserActions';
import {selectFinaleDecision} from '#/features/postplay/teaser/teaserSelectors';

import {type SeriesEndStep} from './SeriesEndStep';

/** Finishing the series makes its continuation come. What the viewer sees of that follows. */
export const continuationStep: SeriesEndStep = {
  name: 'continuation',
  isDue: (state, {series}) => Object.keys(selectFinaleDecision(state, series.videoId)).length > 0,
  run({series}, goOn) {
    startExclusiveTeaser(series.videoId);
    goOn();
  },
};
