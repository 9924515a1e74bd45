import {type ReactNode, type Ref, useEffect, useEffectEvent, useState} from 'react';
import {
  type BlurEvent,
  type FocusEvent,
  type GestureResponderEvent,
  type StyleProp,
  View,
  type ViewProps,
  type ViewStyle,
} from 'react-native';

import {takeArrowKeys} from '#/platform/keyboard/hardwareKeys';

export type FocusableViewProps = Omit<ViewProps, 'style' | 'children'> & {
  ref?: Ref<View>;
  /** By the keyboard. Who hears of it shows it, in place of the browser's outline. */
  onFocus?: (event: FocusEvent) => void;
  onBlur?: (event: BlurEvent) => void;
  /** Enter on the focused view. */
  onActivate?: () => void;
  onArrowKey?: (direction: 'next' | 'prev') => void;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
};

/** Makes its content one stop of the keyboard's focus. */
export function FocusableView({onActivate, onArrowKey, onFocus, onBlur, ...viewProps}: FocusableViewProps) {
  /** The native view's, while it has the focus. */
  const [tag, setTag] = useState<number>();
  const hasArrowKeys = tag !== undefined && onArrowKey !== undefined;
  const press = useEffectEvent((direction: 'next' | 'prev') => onArrowKey?.(direction));
  useEffect(() => (hasArrowKeys ? takeArrowKeys(direction => press(direction)) : undefined), [hasArrowKeys]);

  const keyProps = {
    // Enter arrives as a click, here and from what lies inside.
    onClick: ({target, currentTarget}: GestureResponderEvent) => target === currentTarget && onActivate?.(),
    // Otherwise the focus moves on with the arrow.
    ...(hasArrowKeys && {nextFocusLeft: tag, nextFocusRight: tag}),
  };
  return (
    <View
      {...viewProps}
      {...keyProps}
      tabIndex={0}
      onFocus={event => {
        if (event.target === event.currentTarget) setTag(event.nativeEvent.target);
        onFocus?.(event);
      }}
      onBlur={event => {
        setTag(undefined);
        onBlur?.(event);
      }}
    />
  );
}
