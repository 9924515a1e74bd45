/*
 * Draws three overlapping circles whose radial gradients fade to nothing at the rim, on a square
 * grid that scales with its box and keeps its proportions.
 */
import {useId} from 'react';
import {Circle, Defs, RadialGradient, Stop, Svg} from 'react-native-svg';

/**
 * A colour may appear only once: it is the React key and, without its #, part of the gradient id.
 */
const LIGHTS = [
  {x: 100, y: 70, color: '#4500FF', opacity: 0.9},
  {x: 70, y: 125, color: '#E23588', opacity: 0.55},
  {x: 132, y: 122, color: '#1FAEFF', opacity: 0.5},
];

/** Three lights that run into each other. */
export function OnboardingHeaderBg() {
  const id = useId();
  return (
    <Svg width="100%" height="100%" viewBox="0 0 200 200">
      <Defs>
        {LIGHTS.map(({color, opacity}) => (
          <RadialGradient key={color} id={id + color.slice(1)}>
            <Stop offset="0" stopColor={color} stopOpacity={opacity} />
            <Stop offset="1" stopColor={color} stopOpacity={0} />
          </RadialGradient>
        ))}
      </Defs>
      {LIGHTS.map(({x, y, color}) => (
        <Circle key={color} cx={x} cy={y} r={68} fill={`url(#${id}${color.slice(1)})`} />
      ))}
    </Svg>
  );
}
