import {isTextField} from '../keyboard/isTextField';

export function releaseTextFocus() {
  const focused = document.activeElement;
  if (!isTextField(focused)) return false;
  focused.blur();
  return true;
}
