import {deviceEvents} from '../deviceEvents/deviceEvents';
import {addTo} from '../signal';

export type PlayerKey = {
  event: string;
  payload?: {direction: string};
  /** As long as the key is held. */
  repeats?: boolean;
};

/** What keys can do to the player. */
export const playerKeys = {
  toggle: {event: 'qv:playerTogglePlayPause'},
  back: {event: 'qv:playerSeek', payload: {direction: 'back'}, repeats: true},
  forward: {event: 'qv:playerSeek', payload: {direction: 'forward'}, repeats: true},
  previous: {event: 'qv:playerScrollEpisode', payload: {direction: 'up'}},
  next: {event: 'qv:playerScrollEpisode', payload: {direction: 'down'}},
} satisfies Record<string, PlayerKey>;

const suspensions = new Set<symbol>();

/** Whether something covers the player. Its keyboard shortcuts rest meanwhile. */
export const arePlayerKeysSuspended = () => suspensions.size > 0;

export const suspendPlayerKeys = () => addTo(suspensions, Symbol());

/** Any other key only keeps the player's controls in sight. */
export function pressPlayerKey(key: PlayerKey | undefined, isRepeated: boolean) {
  if (!key) deviceEvents.emit('qv:playerControlsActivity');
  else if (!isRepeated || key.repeats) deviceEvents.emit(key.event, key.payload);
}
