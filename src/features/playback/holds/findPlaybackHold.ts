import {getState} from '#/core/store/appStore';

import {type HeldEpisode, type PlaybackHold} from './PlaybackHold';

export const findPlaybackHold = (
  holds: readonly PlaybackHold[],
  episode: HeldEpisode,
  asked: ReadonlySet<PlaybackHold>,
): PlaybackHold | undefined =>
  holds.find(hold => !(hold.isOffer && asked.has(hold)) && hold.holds(getState(), episode));
