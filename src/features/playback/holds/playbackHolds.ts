import {type RootState} from '#/core/store/RootState';
import {selectorIsAnyPlayerModalOpen} from '#/state/app/modalsSelectors';
import {
  selectorIsDownloadOnboardingOverlayVisible,
  selectorIsExternalPlaybackOwning,
  selectorIsPlayerPaused,
} from '#/state/playback/playerSelectors';

import {ageConfirmationHold, ageConfirmationsLoadingHold} from './ageHolds';
import {type HeldEpisode, type PlaybackHold} from './PlaybackHold';
import {ratePromptHold} from './ratePromptHold';

/** What keeps an episode from playing. The first one that applies counts; a feature adds its own here. */
export const playbackHolds: readonly PlaybackHold[] = [
  {name: 'another screen plays', holds: selectorIsExternalPlaybackOwning},
  {name: 'something covers the player', holds: selectorIsPlayerPaused},
  {name: 'downloads are introduced', holds: selectorIsDownloadOnboardingOverlayVisible},
  {name: 'a modal is open', holds: selectorIsAnyPlayerModalOpen},
  ratePromptHold,
  ageConfirmationsLoadingHold,
  ageConfirmationHold,
];

export const findPlaybackHold = (
  state: RootState,
  episode: HeldEpisode,
  asked: ReadonlySet<PlaybackHold>,
): PlaybackHold | undefined =>
  playbackHolds.find(hold => !(hold.isOffer && asked.has(hold)) && hold.holds(state, episode));
