import {createSignal} from '#/platform/signal';

import {type EpisodePlayer} from './EpisodePlayer';

let inView: EpisodePlayer | undefined;
const followed = createSignal();

/** The player of the episode in view, in the list in front. Listeners hear of everything that it follows. */
export const playerInView = {
  get: () => inView,
  subscribe: (listener: () => void) => followed.subscribe(listener),
  follow(player: EpisodePlayer) {
    inView = player;
    followed.emit();
  },
  leave(player: EpisodePlayer) {
    if (inView !== player) return;
    inView = undefined;
    followed.emit();
  },
};

/** Keeps the viewer's place before something takes them elsewhere. */
export const triggerActivePlayerSaveHistory = () => inView?.handleHistory();
