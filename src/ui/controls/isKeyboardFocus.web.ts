import {type FocusEvent} from 'react-native';

/** Until the page is used, browsers take a focus that it gives by itself for one of the keyboard. */
export const isKeyboardFocus = (event: FocusEvent) =>
  (event.target as unknown as Element).matches(':focus-visible') &&
  navigator.userActivation?.hasBeenActive !== false;
