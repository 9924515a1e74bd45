import {useId} from 'react';
import {type ColorValue, StyleSheet} from 'react-native';
import {Defs, Ellipse, RadialGradient, Stop, Svg} from 'react-native-svg';

/** Light that falls over the top edge of whatever it fills: a focused tab, the head of a feed. */
export function EdgeGlow({color = '#8F8BFF'}: {color?: ColorValue}) {
  const id = useId();
  return (
    <Svg
      style={StyleSheet.absoluteFill}
      width="100%"
      height="100%"
      viewBox="0 0 100 50"
      preserveAspectRatio="none"
    >
      <Defs>
        <RadialGradient id={id}>
          <Stop offset="0" stopColor={color} stopOpacity={0.55} />
          <Stop offset="1" stopColor={color} stopOpacity={0} />
        </RadialGradient>
      </Defs>
      <Ellipse cx={50} cy={0} rx={50} ry={46} fill={`url(#${id})`} />
    </Svg>
  );
}
