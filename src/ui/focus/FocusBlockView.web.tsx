/*
 * Keeps the focus out of a subtree in the browser: holdFocus makes the element inert and remembers
 * what was focused inside, and releaseFocus undoes that and offers the focus back. The player's
 * keys are suspended along with it unless the prop says otherwise. Two window listeners, added
 * once when the module loads and shared by all instances, stop the scroll keys after a press on
 * something now inert.
 */
import {useLayoutEffect, useRef} from 'react';
import {View} from 'react-native';

import {suspendPlayerKeys} from '#/platform/keyboard/playerKeys';

import {type FocusBlockViewProps} from './FocusBlockView';
import {holdFocus, releaseFocus} from './heldFocus.web';

// Without a focus, these keys scroll what was pressed last, even when it is blocked by now.
const SCROLL_KEYS = [' ', 'ArrowDown', 'ArrowUp', 'End', 'Home', 'PageDown', 'PageUp'];
let pressed: EventTarget | null = null;
// Listens in the capture phase, so a handler further down that stops the event can't hide the
// press.
window.addEventListener('pointerdown', ({target}) => (pressed = target), true);
window.addEventListener('keydown', event => {
  const isBehind =
    event.target === document.body && pressed instanceof Element && pressed.closest('[inert]') !== null;
  if (isBehind && SCROLL_KEYS.includes(event.key)) event.preventDefault();
});

export function FocusBlockView({blocked, suspendsPlayerKeys = true, ...viewProps}: FocusBlockViewProps) {
  const view = useRef<View>(null);

  // A layout effect runs before the browser paints, so the blocked look and the inert state arrive
  // together.
  useLayoutEffect(() => {
    const element = view.current as unknown as HTMLElement;
    if (blocked) holdFocus(element);
    else releaseFocus(element);
  }, [blocked]);

  // What suspendPlayerKeys returns is the effect's cleanup, run when either flag changes or the
  // view unmounts.
  useLayoutEffect(
    () => (blocked && suspendsPlayerKeys ? suspendPlayerKeys() : undefined),
    [blocked, suspendsPlayerKeys],
  );

  return <View {...viewProps} ref={view} />;
}
