import {deviceEvents} from '../deviceEvents/deviceEvents';
import {ESCAPE_EXIT_EVENT} from './escapeStack';

let isPressed = false;

const isTakenElsewhere = (event: KeyboardEvent) =>
  event.isComposing || document.querySelector('dialog[open]') !== null;

window.addEventListener(
  'keydown',
  event => {
    if (event.key === 'Escape') isPressed = !isTakenElsewhere(event);
  },
  true,
);

// A drawn modal window closes on release: not with the press that a dialog above it has taken.
window.addEventListener(
  'keyup',
  event => {
    if (event.key === 'Escape' && !isPressed && event.isTrusted) event.stopPropagation();
  },
  true,
);

// On release too: a drawn modal window keeps the key to itself.
window.addEventListener('keyup', event => {
  if (event.key !== 'Escape' || !isPressed || !event.isTrusted) return;
  isPressed = false;
  deviceEvents.emit(ESCAPE_EXIT_EVENT);
});
