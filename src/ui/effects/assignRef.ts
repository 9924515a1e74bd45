/*
 * Hands a value to a ref of either kind, by calling a function or setting `current`, and does
 * nothing without a ref.
 */
import {type Ref} from 'react';

export function assignRef<Value>(ref: Ref<Value> | undefined, value: Value | null) {
  if (typeof ref === 'function') return ref(value);
  if (ref) ref.current = value;
}
