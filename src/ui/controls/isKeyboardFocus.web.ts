import {type FocusEvent} from 'react-native';

export const isKeyboardFocus = (event: FocusEvent) =>
  (event.target as unknown as Element).matches(':focus-visible');
