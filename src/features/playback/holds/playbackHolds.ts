import {selectorIsAnyPlayerModalOpen, selectorIsGlobalSheetPresented} from '#/state/app/modalsSelectors';
import {
  selectorIsDownloadOnboardingOverlayVisible,
  selectorIsPlayerPaused,
} from '#/state/playback/playerSelectors';

import {ageConfirmationHold, ageConfirmationsLoadingHold} from './ageHolds';
import {externalPlaybackHold} from './externalPlaybackHold';
import {launchModalHold} from './launchModalHold';
import {type PlaybackHold} from './PlaybackHold';
import {ratePromptHold} from './ratePromptHold';

/** What keeps an episode of the series player from playing. A feature adds its own here. */
export const playbackHolds: readonly PlaybackHold[] = [
  externalPlaybackHold,
  {name: 'something covers the player', holds: selectorIsPlayerPaused},
  {name: 'downloads are introduced', holds: selectorIsDownloadOnboardingOverlayVisible},
  {name: 'a modal is open', holds: selectorIsAnyPlayerModalOpen},
  {name: 'a sheet of the whole app is open', holds: selectorIsGlobalSheetPresented},
  launchModalHold,
  ratePromptHold,
  ageConfirmationsLoadingHold,
  ageConfirmationHold,
];
