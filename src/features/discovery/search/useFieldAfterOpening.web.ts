import {useEffect, useRef} from 'react';
import {type TextInput} from 'react-native';

/** Whoever has a real keyboard types at once. */
export function useFieldAfterOpening() {
  const field = useRef<TextInput>(null);
  useEffect(() => field.current?.focus(), []);
  return field;
}
