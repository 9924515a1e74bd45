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

/** Shows a message from anywhere in the app. A new one takes the place of the one that is shown. */
export const toast = {
  show: (request: ToastRequest) => Toast.show(request),
  hide: () => Toast.hide(),
};
