export type SystemAlertButton = {text: string; style?: 'default' | 'cancel' | 'destructive'};

export const OK_BUTTON: readonly SystemAlertButton[] = [{text: 'OK'}];

/** The button that leaving the alert without a choice counts as; -1: it can't be left so. */
export function dismissIndex(buttons: readonly SystemAlertButton[]) {
  const cancel = buttons.findIndex(({style}) => style === 'cancel');
  return cancel < 0 && buttons.length === 1 ? 0 : cancel;
}

/** In milliseconds. What is pressed sooner after an alert has come or gone is the second half of a double tap. */
export const DOUBLE_TAP = 300;
