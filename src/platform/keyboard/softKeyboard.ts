import {Keyboard, type KeyboardEvent} from 'react-native';

import {type Unsubscribe} from '../signal';

export type KeyboardFrame = {height: number; /** Of its motion, in ms; 0: not told. */ duration: number};

export interface SoftKeyboard {
  isVisible(): boolean;
  /** Takes the focus from the text field that has it. */
  dismiss(): void;
  onShow(listener: (frame: KeyboardFrame) => void): Unsubscribe;
  onHide(listener: (frame: KeyboardFrame) => void): Unsubscribe;
}

function listen(event: 'keyboardDidShow' | 'keyboardDidHide', listener: (frame: KeyboardFrame) => void) {
  const subscription = Keyboard.addListener(event, ({endCoordinates, duration}: KeyboardEvent) =>
    listener({height: endCoordinates.height, duration: duration ?? 0}),
  );
  return () => subscription.remove();
}

export const softKeyboard: SoftKeyboard = {
  isVisible: () => Keyboard.isVisible(),
  dismiss: () => Keyboard.dismiss(),
  onShow: listener => listen('keyboardDidShow', listener),
  onHide: listener => listen('keyboardDidHide', listener),
};
