import {selectorIsCovered} from '#/state/app/layers';

import {type PlaybackHold} from './PlaybackHold';

/** A message, a notice or a prompt: an episode beneath it would go on unseen. */
export const coveredHold: PlaybackHold = {
  name: 'something lies in front',
  holds: selectorIsCovered('screen'),
};
