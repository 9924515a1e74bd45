import {DeviceEventEmitter} from 'react-native';

import {addTo, type Unsubscribe} from '../signal';

/** React Native tells of these keys whatever has the focus. Enter and space press the focused control. */
type HardwareKey = {eventType: string; eventKeyAction: number};

const KEY_UP = 1;

/** `isPressed` is false as the key is let go. */
export function onHardwareKey(listener: (key: string, isPressed: boolean) => void): Unsubscribe {
  const subscription = DeviceEventEmitter.addListener(
    'onHWKeyEvent',
    ({eventType, eventKeyAction}: HardwareKey) => listener(eventType, eventKeyAction !== KEY_UP),
  );
  return () => subscription.remove();
}

const arrowOwners = new Set<symbol>();

/** Whether the focused control has the arrow keys for itself. */
export const areArrowKeysTaken = () => arrowOwners.size > 0;

export function takeArrowKeys(onPress: (direction: 'next' | 'prev') => void): Unsubscribe {
  const giveBack = addTo(arrowOwners, Symbol());
  const stop = onHardwareKey((key, isPressed) => {
    if (isPressed && key === 'left') onPress('prev');
    if (isPressed && key === 'right') onPress('next');
  });
  return () => {
    stop();
    giveBack();
  };
}
