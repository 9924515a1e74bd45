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

// On release: a drawn modal window closes then, and keeps the key to itself.
window.addEventListener('keyup', event => {
  if (event.key !== 'Escape' || !isPressed || !event.isTrusted) return;
  isPressed = false;
  deviceEvents.emit(ESCAPE_EXIT_EVENT);
});
