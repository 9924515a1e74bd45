import {EStartupModal} from '#/state/app/EStartupModal';
import {selectorCurrentlyOpenStartupModal} from '#/state/app/startupModalManagerSelectors';

import {type PlaybackHold} from './PlaybackHold';

/** A link may open a player under it. */
export const launchModalHold: PlaybackHold = {
  name: 'a launch modal is open',
  holds(state) {
    const open = selectorCurrentlyOpenStartupModal(state);
    // The introduction to the feed waits out of sight until Home is back in view.
    return open !== null && open !== EStartupModal.ForYouIntro;
  },
};
