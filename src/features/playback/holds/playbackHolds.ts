import {selectorIsAnyPlayerModalOpen} from '#/state/app/modalsSelectors';
import {
  selectorIsDownloadOnboardingOverlayVisible,
  selectorIsPlayerPaused,
} from '#/state/playback/playerSelectors';

import {ageConfirmationHold, ageConfirmationsLoadingHold} from './ageHolds';
import {coveredHold} from './coveredHold';
import {externalPlaybackHold} from './externalPlaybackHold';
import {type PlaybackHold} from './PlaybackHold';
import {ratePromptHold} from './ratePromptHold';

/** What keeps an episode of the series player from playing. A feature adds its own here. */
export const playbackHolds: readonly PlaybackHold[] = [
  externalPlaybackHold,
  {name: 'something covers the player', holds: selectorIsPlayerPaused},
  {name: 'downloads are introduced', holds: selectorIsDownloadOnboardingOverlayVisible},
  {name: 'a modal is open', holds: selectorIsAnyPlayerModalOpen},
  coveredHold,
  ratePromptHold,
  ageConfirmationsLoadingHold,
  ageConfirmationHold,
];
