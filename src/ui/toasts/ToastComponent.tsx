import Toast, {type ToastConfig, type ToastShowParams} from 'react-native-toast-message';

import {NewToastComponent} from './NewToastComponent';
import {type ToastType} from './ToastType';

const layoutOf = (type: ToastType) =>
  function ToastLayout({text1, text2}: ToastShowParams) {
    return <NewToastComponent type={type} text1={text1} text2={text2} />;
  };

const config: ToastConfig = {
  success: layoutOf('success'),
  warning: layoutOf('warning'),
  error: layoutOf('error'),
  info: layoutOf('info'),
};

/** Draws the toasts. A native modal window that shows toasts has a host of its own. */
export const ToastComponent = () => (
  <Toast config={config} position="top" topOffset={65} bottomOffset={65} visibilityTime={2000} autoHide />
);
