/*
 * Makes a view a tab stop and turns its keydown events into calls of onArrowKey and onActivate.
 * Keys without a handler pass through untouched. onFocus is called only when isKeyboardFocus
 * accepts the event, and passing it also removes the browser's outline, so the caller has to show
 * the focus.
 */
import {I18nManager, StyleSheet, View} from 'react-native';

import {isKeyboardFocus} from '#/ui/controls/isKeyboardFocus';

import type {FocusableViewProps} from './FocusableView';

type KeyEvent = {nativeEvent: {key: string}; preventDefault?: () => void};

/** Makes its content one stop of the keyboard's focus. */
export function FocusableView({onActivate, onArrowKey, onFocus, style, ...viewProps}: FocusableViewProps) {
  function handleKeyDown(event: KeyEvent) {
    const {key} = event.nativeEvent;
    const direction = directionOf(key);
    if (direction && onArrowKey) onArrowKey(direction);
    else if (key === 'Enter' && onActivate) onActivate();
    else return;
    // Reached only when a handler took the key; otherwise an arrow would scroll the page as well.
    event.preventDefault?.();
  }
  const keyProps = {onKeyDown: handleKeyDown};
  return (
    <View
      {...viewProps}
      {...keyProps}
      tabIndex={0}
      style={[style, onFocus && styles.withoutOutline]}
      onFocus={event => isKeyboardFocus(event) && onFocus?.(event)}
    />
  );
}

function directionOf(key: string) {
  if (key !== 'ArrowRight' && key !== 'ArrowLeft') return undefined;
  // Left to right, ArrowRight compares true with false and gives 'next', and ArrowLeft compares
  // false with false and gives 'prev'; right to left they swap.
  return (key === 'ArrowRight') === I18nManager.getConstants().isRTL ? 'prev' : 'next';
}

const styles = StyleSheet.create({withoutOutline: {outlineStyle: 'solid', outlineWidth: 0}});
