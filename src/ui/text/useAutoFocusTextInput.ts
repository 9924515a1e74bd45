import {useIsFocused} from '@react-navigation/native';
import {type RefObject, useEffect, useRef} from 'react';
import {type TextInput} from 'react-native';

import {appState} from '#/platform/appState/appState';
import {clock} from '#/platform/clock/clock';
import {softKeyboard} from '#/platform/keyboard/softKeyboard';

import {runVerifiedFocus} from './runVerifiedFocus';

/** Gives a field the focus by itself, once for each key. An empty key asks for nothing. */
export function useAutoFocusTextInput(input: RefObject<TextInput | null>, focusKey: string) {
  const isScreenFocused = useIsFocused();
  const handledKey = useRef('');

  useEffect(() => {
    if (!focusKey || !isScreenFocused || handledKey.current === focusKey) return;
    const cleanUps = new Set<() => void>();

    function start() {
      handledKey.current = focusKey;
      const stop = runVerifiedFocus({
        focus: () => input.current?.focus(),
        blur: () => input.current?.blur(),
        isKeyboardVisible: softKeyboard.isVisible,
        withRetries: true,
      });
      cleanUps.add(stop).add(softKeyboard.onShow(stop));
    }
    const startSoon = () => cleanUps.add(clock.after(0, start));

    if (appState.current() === 'active') startSoon();
    else {
      const stopWaiting = appState.subscribe(state => {
        if (state !== 'active') return;
        stopWaiting();
        startSoon();
      });
      cleanUps.add(stopWaiting);
    }
    return () => cleanUps.forEach(cleanUp => cleanUp());
  }, [focusKey, input, isScreenFocused]);
}
