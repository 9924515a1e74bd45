import {Alert} from 'react-native';

export type SystemAlertButton = {text: string; style?: 'default' | 'cancel' | 'destructive'};
export type SystemAlert = {title: string; message?: string; buttons?: readonly SystemAlertButton[]};

const OK: readonly SystemAlertButton[] = [{text: 'OK'}];

/** The button that leaving the alert without a choice counts as. */
export function dismissIndex(buttons: readonly SystemAlertButton[]) {
  const cancel = buttons.findIndex(({style}) => style === 'cancel');
  return cancel < 0 && buttons.length === 1 ? 0 : cancel;
}

/**
 * Answers the pressed button's index. Leaving the alert counts as its cancel button; an alert of
 * several buttons without one can't be left.
 */
export function showSystemAlert({title, message, buttons = OK}: SystemAlert): Promise<number> {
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
