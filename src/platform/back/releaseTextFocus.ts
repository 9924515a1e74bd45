import {TextInput} from 'react-native';

/** Takes the focus from a text field. Tells whether one had it. */
export function releaseTextFocus() {
  const input = TextInput.State.currentlyFocusedInput();
  input?.blur();
  return Boolean(input);
}
