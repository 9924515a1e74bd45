import {selectorIsExternalPlaybackOwning} from '#/state/playback/playerSelectors';

import {type PlaybackHold} from './PlaybackHold';

/** Lists that have it may play on a television: the device rests meanwhile. */
export const externalPlaybackHold: PlaybackHold = {
  name: 'another screen plays',
  holds: selectorIsExternalPlaybackOwning,
};
