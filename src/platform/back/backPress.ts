import {BackHandler} from 'react-native';

import {type Unsubscribe} from '../signal';

/** true: handled, older listeners aren't asked. */
export type BackPressListener = () => boolean | null | undefined;

/** The system's way back. When no listener handles a press, the platform's own action runs. */
export interface BackPress {
  /** The newest listener is asked first. */
  subscribe(listener: BackPressListener): Unsubscribe;
}

export const backPress: BackPress = {
  subscribe(listener) {
    const subscription = BackHandler.addEventListener('hardwareBackPress', listener);
    return () => subscription.remove();
  },
};
