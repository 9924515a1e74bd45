import {Alert} from 'react-native';

import {dismissIndex, OK_BUTTON, type SystemAlertButton} from './alertButtons';

export type SystemAlert = {title: string; message?: string; buttons?: readonly SystemAlertButton[]};

/**
 * Answers the pressed button's index. Leaving the alert counts as its cancel button; an alert of
 * several buttons without one can't be left.
 */
export function showSystemAlert({title, message, buttons = OK_BUTTON}: SystemAlert): Promise<number> {
  const dismissed = dismissIndex(buttons);
  return new Promise(resolve =>
    Alert.alert(
      title,
      message,
      buttons.map(({text, style}, index) => ({text, style, onPress: () => resolve(index)})),
      {cancelable: dismissed >= 0, onDismiss: () => resolve(dismissed)},
    ),
  );
}
