import {isTextField} from '../keyboard/isTextField';
import {arePlayerKeysSuspended, type PlayerKey, playerKeys, pressPlayerKey} from '../keyboard/playerKeys';
import type {PlayerKeyboard} from './PlayerKeyboardModule';

const {toggle, back, forward, previous, next} = playerKeys;
const KEYS = new Map<string, PlayerKey>([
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
const isReachedByKeyboard = (target: EventTarget | null) =>
  target instanceof Element && target.matches(':focus-visible');
let isFocusByKeyboard = isReachedByKeyboard(document.activeElement);
window.addEventListener('focusin', ({target}) => {
  isFocusByKeyboard = isReachedByKeyboard(target);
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
  if (playerKey) {
    // Otherwise the page scrolls, or the button that was clicked last is pressed again.
    event.preventDefault();
    event.stopPropagation();
  }
  pressPlayerKey(playerKey, repeat);
}

export const PlayerKeyboardModule: PlayerKeyboard | undefined = {
  setPlayerActive(isActive) {
    if (isActive) window.addEventListener('keydown', handleKey, true);
    else window.removeEventListener('keydown', handleKey, true);
  },
};
