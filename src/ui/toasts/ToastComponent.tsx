import {useEffect, useState} from 'react';
import Toast, {type ToastConfig, type ToastConfigParams} from 'react-native-toast-message';

import {clock} from '#/platform/clock/clock';
import {durations} from '#/ui/motion/motion';

import {NewToastComponent} from './NewToastComponent';
import {type ToastType} from './ToastType';

type LayoutProps = {type: ToastType; text1?: string; text2?: string; isVisible: boolean};

/** The host only moves a toast out of sight; screen readers would still find it there. */
function ToastLayout({isVisible, ...message}: LayoutProps) {
  const [isGone, setIsGone] = useState(false);
  useEffect(() => {
    if (isVisible) return;
    const cancel = clock.after(durations.slow, () => setIsGone(true));
    return () => {
      cancel();
      setIsGone(false);
    };
  }, [isVisible]);
  return isGone && !isVisible ? null : <NewToastComponent {...message} />;
}

// The host calls these as plain functions.
const layoutOf =
  (type: ToastType) =>
  ({text1, text2, isVisible}: ToastConfigParams<unknown>) => (
    <ToastLayout type={type} text1={text1} text2={text2} isVisible={isVisible} />
  );

const config: ToastConfig = {
  success: layoutOf('success'),
  warning: layoutOf('warning'),
  error: layoutOf('error'),
  info: layoutOf('info'),
};

/** Draws the toasts. A native modal window that shows toasts has a host of its own. */
export const ToastComponent = () => (
  <Toast config={config} position="top" bottomOffset={65} visibilityTime={2000} autoHide />
);
