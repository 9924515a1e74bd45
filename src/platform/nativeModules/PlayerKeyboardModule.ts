import {TextInput} from 'react-native';

import {areArrowKeysTaken, onHardwareKey} from '../keyboard/hardwareKeys';
import {arePlayerKeysSuspended, type PlayerKey, playerKeys, pressPlayerKey} from '../keyboard/playerKeys';
import {type Unsubscribe} from '../signal';

/** Sends the player's device events for the keys of a real keyboard while a player is in front. */
export type PlayerKeyboard = {setPlayerActive(isActive: boolean): void};

const {toggle, back, forward, previous, next} = playerKeys;
const KEYS = new Map<string, PlayerKey>([
  ['playPause', toggle],
  ['left', back],
  ['rewind', back],
  ['right', forward],
  ['fastForward', forward],
  ['up', previous],
  ['previous', previous],
  ['down', next],
  ['next', next],
]);
// The same event tells where the focus goes.
const FOCUS_MOVES = ['focus', 'blur'];
const ARROWS = ['left', 'right'];

const held = new Set<string>();

function handleKey(key: string, isPressed: boolean) {
  if (FOCUS_MOVES.includes(key)) return;
  if (!isPressed) {
    held.delete(key);
    return;
  }
  const isRepeated = held.has(key);
  held.add(key);
  if (arePlayerKeysSuspended() || TextInput.State.currentlyFocusedInput()) return;
  const belongsToControl = ARROWS.includes(key) && areArrowKeysTaken();
  pressPlayerKey(belongsToControl ? undefined : KEYS.get(key), isRepeated);
}

let stopListening: Unsubscribe | undefined;

export const PlayerKeyboardModule: PlayerKeyboard | undefined = {
  setPlayerActive(isActive) {
    stopListening?.();
    stopListening = undefined;
    held.clear();
    if (isActive) stopListening = onHardwareKey(handleKey);
  },
};
