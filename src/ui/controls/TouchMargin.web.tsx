import {type PressableProps, View} from 'react-native';

/** Part of the pressable that reaches beyond its edges: the browser knows no `hitSlop`. */
export function TouchMargin({hitSlop}: {hitSlop: PressableProps['hitSlop']}) {
  if (!hitSlop) return null;
  const sides =
    typeof hitSlop === 'number' ? {top: hitSlop, right: hitSlop, bottom: hitSlop, left: hitSlop} : hitSlop;
  const {top = 0, right = 0, bottom = 0, left = 0} = sides;
  return <View style={{position: 'absolute', top: -top, right: -right, bottom: -bottom, left: -left}} />;
}
