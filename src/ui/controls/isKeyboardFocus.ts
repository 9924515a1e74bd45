import {type FocusEvent} from 'react-native';

/** Touch gives no view the focus here: whatever has it got it from a keyboard or a remote. */
export const isKeyboardFocus = (_event: FocusEvent) => true;
