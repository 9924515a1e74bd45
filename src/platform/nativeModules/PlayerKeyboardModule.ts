import {DeviceEventEmitter, TextInput} from 'react-native';

import {arePlayerKeysSuspended, type PlayerKey, playerKeys, pressPlayerKey} from '../keyboard/playerKeys';
import {type Unsubscribe} from '../signal';

/** Sends the player's device events for the keys of a real keyboard while a player is in front. */
export type PlayerKeyboard = {setPlayerActive(isActive: boolean): void};

/** React Native tells of these keys whatever has the focus. Enter and space press the focused control. */
type HardwareKey = {eventType: string; eventKeyAction: number};

const KEY_UP = 1;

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

const held = new Set<string>();

function handleKey({eventType: key, eventKeyAction}: HardwareKey) {
  if (FOCUS_MOVES.includes(key)) return;
  if (eventKeyAction === KEY_UP) {
    held.delete(key);
    return;
  }
  const isRepeated = held.has(key);
  held.add(key);
  if (arePlayerKeysSuspended() || TextInput.State.currentlyFocusedInput()) return;
  pressPlayerKey(KEYS.get(key), isRepeated);
}

let stopListening: Unsubscribe | undefined;

export const PlayerKeyboardModule: PlayerKeyboard | undefined = {
  setPlayerActive(isActive) {
    stopListening?.();
    stopListening = undefined;
    held.clear();
    if (!isActive) return;
    const subscription = DeviceEventEmitter.addListener('onHWKeyEvent', handleKey);
    stopListening = () => subscription.remove();
  },
};
