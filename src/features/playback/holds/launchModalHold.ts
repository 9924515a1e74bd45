import {selectorIsAnyManagedStartupModalOpen} from '#/state/app/startupModalManagerSelectors';

import {type PlaybackHold} from './PlaybackHold';

/** A link may open a player under it. */
export const launchModalHold: PlaybackHold = {
  name: 'a launch modal is open',
  holds: selectorIsAnyManagedStartupModalOpen,
};
