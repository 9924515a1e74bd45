import Toast from 'react-native-toast-message';

import {type ToastType} from './ToastType';

type ToastRequest = {
  type: ToastType;
  /** Translated, as is `text2`. */
  text1: string;
  text2?: string;
  position?: 'top' | 'bottom';
  topOffset?: number;
  bottomOffset?: number;
  autoHide?: boolean;
  visibilityTime?: number;
};

const DEFAULT_OFFSET = 65;
/** From the screen's edge, also where nothing is cut out of it. */
const LEAST_OFFSET = 12;

/** Shows a message from anywhere in the app. A new one takes the place of the one that is shown. */
export const toast = {
  show: ({topOffset = DEFAULT_OFFSET, ...request}: ToastRequest) =>
    Toast.show({...request, topOffset: Math.max(topOffset, LEAST_OFFSET)}),
  hide: () => Toast.hide(),
};
