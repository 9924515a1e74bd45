import {type PressableProps, View} from 'react-native';

import {touchTarget} from './touchTarget';

/**
 * Part of the pressable that reaches beyond its edges. The browser knows no `hitSlop`, and on Android the gestures
 * below don't heed it.
 */
export function TouchMargin({hitSlop}: {hitSlop: PressableProps['hitSlop']}) {
  if (!hitSlop) return null;
  const sides =
    typeof hitSlop === 'number' ? {top: hitSlop, right: hitSlop, bottom: hitSlop, left: hitSlop} : hitSlop;
  const {top = 0, right = 0, bottom = 0, left = 0} = sides;
  return (
    <View
      style={[touchTarget, {position: 'absolute', top: -top, right: -right, bottom: -bottom, left: -left}]}
    />
  );
}
