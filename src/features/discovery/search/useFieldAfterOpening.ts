/*
 * Gives a ref for a text field and focuses that field when the screen's transition ends, or after
 * 600 ms if no such event comes. Whichever is first calls off the other, so the field is focused
 * once.
 */
import {useNavigation} from '@react-navigation/native';
import {useEffect, useRef} from 'react';
import {type TextInput} from 'react-native';

import {clock} from '#/platform/clock/clock';

const LONGEST_OPENING_MS = 600;

/** The keyboard would disturb the screen's way in. */
export function useFieldAfterOpening() {
  const navigation = useNavigation();
  const field = useRef<TextInput>(null);
  useEffect(() => {
    const focus = () => {
      stopListening();
      cancelTimer();
      field.current?.focus();
    };
    const stopListening = navigation.addListener('transitionEnd' as never, focus);
    const cancelTimer = clock.after(LONGEST_OPENING_MS, focus);
    return () => {
      stopListening();
      cancelTimer();
    };
  }, [navigation]);
  return field;
}
