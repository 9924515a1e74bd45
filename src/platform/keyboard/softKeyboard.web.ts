import {createSignal} from '../signal';
import {isTextField} from './isTextField';
import type {KeyboardFrame, SoftKeyboard} from './softKeyboard';

const shown = createSignal<KeyboardFrame>();
const hidden = createSignal<KeyboardFrame>();

/** What the keyboard covers: the page keeps its size beneath it. Nothing with a real keyboard. */
function coveredHeight() {
  const {visualViewport} = window;
  if (!visualViewport) return 0;
  return Math.max(0, Math.round(innerHeight - visualViewport.height * visualViewport.scale));
}

const isTyping = () => isTextField(document.activeElement);
const tellShown = () => isTyping() && shown.emit({height: coveredHeight(), duration: 0});

window.addEventListener('focusin', tellShown);
window.visualViewport?.addEventListener('resize', tellShown);
window.addEventListener('focusout', ({target, relatedTarget}) => {
  if (isTextField(target) && !isTextField(relatedTarget)) hidden.emit({height: 0, duration: 0});
});

/** The browser doesn't tell of its keyboard: it counts as shown while a text field has the focus. */
export const softKeyboard: SoftKeyboard = {
  isVisible: isTyping,
  dismiss() {
    if (isTextField(document.activeElement)) document.activeElement.blur();
  },
  onShow: shown.subscribe,
  onHide: hidden.subscribe,
};
