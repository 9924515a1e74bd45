import {Alert} from 'react-native';

import {clock} from '../clock/clock';
import {dismissIndex, DOUBLE_TAP, OK_BUTTON, type SystemAlertButton} from './alertButtons';

export type SystemAlert = {title: string; message?: string; buttons?: readonly SystemAlertButton[]};

/**
 * Answers the pressed button's index. Leaving the alert counts as its cancel button; an alert of
 * several buttons without one can't be left.
 */
export function showSystemAlert({title, message, buttons = OK_BUTTON}: SystemAlert): Promise<number> {
  const dismissed = dismissIndex(buttons);
  return new Promise(resolve => {
    function ask() {
      const askedAt = clock.monotonicNow();
      // The system's window can't be told to wait for the viewer: it comes up once more.
      const answer = (index: number) =>
        clock.monotonicNow() - askedAt < DOUBLE_TAP ? ask() : resolve(index);
      Alert.alert(
        title,
        message,
        buttons.map(({text, style}, index) => ({text, style, onPress: () => answer(index)})),
        {cancelable: dismissed >= 0, onDismiss: () => answer(dismissed)},
      );
    }
    ask();
  });
}
