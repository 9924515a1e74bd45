import {Dimensions} from 'react-native';

import {type Unsubscribe} from '../signal';

export type WindowSize = {readonly width: number; readonly height: number};

/** Sizes in layout points. A size stays the same object until it changes. */
export interface DeviceWindow {
  /** The part of the screen that the app has: less than the screen in a split view. */
  window(): WindowSize;
  screen(): WindowSize;
  /** How much larger than usual the viewer wants texts. */
  fontScale(): number;
  subscribe(listener: () => void): Unsubscribe;
}

export const deviceWindow: DeviceWindow = {
  window: () => Dimensions.get('window'),
  screen: () => Dimensions.get('screen'),
  fontScale: () => Dimensions.get('window').fontScale,
  subscribe(listener) {
    const subscription = Dimensions.addEventListener('change', listener);
    return () => subscription.remove();
  },
};
