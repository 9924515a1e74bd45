/*
 * Paints four overlapping circles of coloured light on a violet square. One table drives both
 * passes: the first defines a radial gradient for each colour, the second draws the circles that
 * refer to them.
 */
import {useId} from 'react';
import {Defs, Ellipse, RadialGradient, Rect, Stop, Svg} from 'react-native-svg';

/**
 * Colours must differ from each other, since each is a React key and, without its #, the end of a
 * gradient id.
 */
const LIGHTS = [
  {color: '#E23588', cx: 16, cy: 14},
  {color: '#6678FF', cx: 48, cy: 18},
  {color: '#FF8CC3', cx: 46, cy: 50},
  {color: '#4E45FF', cx: 14, cy: 48},
];

/** A square of coloured light, to be turned behind a control. */
export function ForYouGlow({width = 64}: {width?: number}) {
  const id = useId();
  return (
    <Svg width={width} height={width} viewBox="0 0 64 64">
      <Defs>
        {LIGHTS.map(({color}) => (
          <RadialGradient key={color} id={id + color.slice(1)}>
            <Stop offset="0.2" stopColor={color} />
            <Stop offset="1" stopColor={color} stopOpacity={0} />
          </RadialGradient>
        ))}
      </Defs>
      <Rect width={64} height={64} fill="#4500FF" />
      {LIGHTS.map(({color, cx, cy}) => (
        <Ellipse key={color} cx={cx} cy={cy} rx={26} ry={26} fill={`url(#${id}${color.slice(1)})`} />
      ))}
    </Svg>
  );
}
