export type PlayerKeyAction = {
  event: string;
  payload?: {direction: string};
  /** As long as the key is held. */
  repeats?: boolean;
};

const toggle: PlayerKeyAction = {event: 'qv:playerTogglePlayPause'};
const back: PlayerKeyAction = {event: 'qv:playerSeek', payload: {direction: 'back'}, repeats: true};
const forward: PlayerKeyAction = {event: 'qv:playerSeek', payload: {direction: 'forward'}, repeats: true};
const previous: PlayerKeyAction = {event: 'qv:playerScrollEpisode', payload: {direction: 'up'}};
const next: PlayerKeyAction = {event: 'qv:playerScrollEpisode', payload: {direction: 'down'}};

/** What a key can do to the player. */
export const playerActions = {toggle, back, forward, previous, next};
