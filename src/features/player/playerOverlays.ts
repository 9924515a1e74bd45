import {ExternalPlayerSurface} from '#/features/playback/external/ExternalPlayerSurface';
import {PostPlayNextToast} from '#/features/postplay/toast/PostPlayNextToast';

import {DownloadOnboardingOverlay} from './downloads/onboarding/DownloadOnboardingOverlay';
import {FinishCoverOverlay} from './format/FinishCoverOverlay';
import {FormatSwitchBlink} from './format/FormatSwitchBlink';
import {HorizontalFormatOrientation} from './format/HorizontalFormatOrientation';
import {type PlayerOverlay} from './PlayerOverlay';
import {MoreMenuOverlay} from './sheets/more/MoreMenuOverlay';
import {PlayerSwipeTutorial} from './tutorial/PlayerSwipeTutorial';

/** What lies over the whole player, from the bottom to the top. A feature adds its own here. */
export const playerOverlays: readonly PlayerOverlay[] = [
  {name: 'more menu', Overlay: MoreMenuOverlay},
  {name: 'swipe tutorial', Overlay: PlayerSwipeTutorial},
  {name: 'download introduction', Overlay: DownloadOnboardingOverlay},
  {name: 'cards after a series', Overlay: PostPlayNextToast},
  {name: 'landscape finish', Overlay: FinishCoverOverlay},
  {name: 'format switch', Overlay: FormatSwitchBlink},
  {name: 'other screen', Overlay: ExternalPlayerSurface},
  {name: 'orientation', Overlay: HorizontalFormatOrientation},
];
