import {deviceEvents} from '../deviceEvents/deviceEvents';
import {isTextField} from '../keyboard/isTextField';
import {arePlayerKeysSuspended} from '../keyboard/playerKeySuspension';
import {playerActions, type PlayerKeyAction} from './playerKeyActions';
import type {PlayerKeyboard} from './PlayerKeyboardModule';

const {toggle, back, forward, previous, next} = playerActions;
const KEYS = new Map<string, PlayerKeyAction>([
  [' ', toggle],
  ['k', toggle],
  ['MediaPlayPause', toggle],
  ['ArrowLeft', back],
  ['j', back],
  ['ArrowRight', forward],
  ['l', forward],
  ['ArrowUp', previous],
  ['PageUp', previous],
  ['ArrowDown', next],
  ['PageDown', next],
]);

// Asked when the focus comes: with the first key, a clicked button counts as reached by keyboard too.
let isFocusByKeyboard = false;
window.addEventListener('focusin', ({target}) => {
  isFocusByKeyboard = target instanceof Element && target.matches(':focus-visible');
});

/** A control that was reached by keyboard keeps the keys that work it. */
const belongsToControl = (target: Element, key: string) =>
  key === ' ' ? isFocusByKeyboard && target !== document.body : target.matches('[role=slider], [type=range]');

function handleKey(event: KeyboardEvent) {
  const {key, target, ctrlKey, metaKey, altKey, repeat} = event;
  const isCovered =
    arePlayerKeysSuspended() || document.querySelector('dialog[open], [role=dialog][aria-modal]');
  if (ctrlKey || metaKey || altKey || isCovered || isTextField(target) || key === 'Escape') return;
  const playerKey = belongsToControl(target as Element, key) ? undefined : KEYS.get(key);
  if (!playerKey) {
    deviceEvents.emit('qv:playerControlsActivity');
    return;
  }
  // Otherwise the page scrolls, or the button that was clicked last is pressed again.
  event.preventDefault();
  event.stopPropagation();
  if (!repeat || playerKey.repeats) deviceEvents.emit(playerKey.event, playerKey.payload);
}

export const PlayerKeyboardModule: PlayerKeyboard | undefined = {
  setPlayerActive(isActive) {
    if (isActive) window.addEventListener('keydown', handleKey, true);
    else window.removeEventListener('keydown', handleKey, true);
  },
};
