import {type ReactNode, type Ref} from 'react';
import {
  type BlurEvent,
  type FocusEvent,
  I18nManager,
  type StyleProp,
  View,
  type ViewProps,
  type ViewStyle,
} from 'react-native';

type KeyEvent = {nativeEvent: {key: string}; preventDefault?: () => void};

type FocusableViewProps = Omit<ViewProps, 'style' | 'children'> & {
  ref?: Ref<View>;
  onFocus?: (event: FocusEvent) => void;
  onBlur?: (event: BlurEvent) => void;
  /** Enter on the focused view. */
  onActivate?: () => void;
  onArrowKey?: (direction: 'next' | 'prev') => void;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
};

/** Makes its content one stop of the keyboard's focus. */
export function FocusableView({onActivate, onArrowKey, style, ...viewProps}: FocusableViewProps) {
  function handleKeyDown(event: KeyEvent) {
    const {key} = event.nativeEvent;
    const direction = directionOf(key);
    if (direction && onArrowKey) onArrowKey(direction);
    else if (key === 'Enter' && onActivate) onActivate();
    else return;
    event.preventDefault?.();
  }
  const keyProps = {onKeyDown: handleKeyDown};
  return <View {...viewProps} {...keyProps} tabIndex={0} style={style} />;
}

function directionOf(key: string) {
  if (key !== 'ArrowRight' && key !== 'ArrowLeft') return undefined;
  return (key === 'ArrowRight') === I18nManager.getConstants().isRTL ? 'prev' : 'next';
}
