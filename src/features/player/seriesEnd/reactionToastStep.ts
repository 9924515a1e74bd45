import {pendingReaction} from '#/features/postplay/toast/pendingReaction';

import {type SeriesEndStep} from './SeriesEndStep';

/** The viewer is still being asked how they like the series. */
export const reactionToastStep: SeriesEndStep = {
  name: 'reaction',
  isDue: (_, {series}) => pendingReaction.isOpen(series.videoId),
  run: (_, goOn) => pendingReaction.whenSettled(goOn),
};
