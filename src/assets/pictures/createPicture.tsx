/*
 * Turns a drawing function into a component that scales to the size it is given. Each instance
 * defines the shared gradients under ids of its own and hands the drawing their references by
 * name. Shapes inherit no fill and round line ends unless they set their own.
 */
import {type ReactNode, useId} from 'react';
import {Defs, LinearGradient, RadialGradient, Stop, Svg} from 'react-native-svg';

import {IN_ORDER} from '../icons/createIcon';

type PictureProps = {width?: number; height?: number; opacity?: number};

/** The materials of all pictures: one light from the upper left, the app's violet, some gold. */
const MATERIALS = {
  light: ['#FFFFFF', '#A7A3FF'],
  violet: ['#8F8BFF', '#4500FF'],
  deep: ['#3A2F9E', '#1B1455'],
  gold: ['#FFE7A0', '#F0A21B'],
  pink: ['#FF8CC3', '#E23588'],
} as const;

type Paint = Record<keyof typeof MATERIALS | 'glow', string>;

/** A picture on a grid of the given size, drawn with the shared materials. */
export function createPicture(gridWidth: number, gridHeight: number, draw: (paint: Paint) => ReactNode) {
  // A width alone keeps the proportions: on a 327 by 220 grid, 163.5 gives a height of 110. A
  // height alone leaves the width at the grid's.
  return function Picture({
    width = gridWidth,
    height = (width * gridHeight) / gridWidth,
    opacity,
  }: PictureProps) {
    const id = useId();
    // The glow is added by hand because it is a radial gradient defined outside the table.
    const names = [...Object.keys(MATERIALS), 'glow'] as (keyof Paint)[];
    // These references must match the ids given to the gradients below, or the shapes lose their
    // paint.
    const paint = Object.fromEntries(names.map(name => [name, `url(#${id}${name})`])) as Paint;
    return (
      <Svg
        width={width}
        height={height}
        opacity={opacity}
        style={IN_ORDER}
        viewBox={`0 0 ${gridWidth} ${gridHeight}`}
        fill="none"
        strokeLinecap="round"
        strokeLinejoin="round"
      >
        <Defs>
          {Object.entries(MATERIALS).map(([name, [from, to]]) => (
            <LinearGradient key={name} id={id + name} x1="0.1" y1="0" x2="0.7" y2="1">
              <Stop offset="0" stopColor={from} />
              <Stop offset="1" stopColor={to} />
            </LinearGradient>
          ))}
          <RadialGradient id={`${id}glow`}>
            <Stop offset="0" stopColor="#4E45FF" stopOpacity={0.6} />
            <Stop offset="1" stopColor="#4E45FF" stopOpacity={0} />
          </RadialGradient>
        </Defs>
        {draw(paint)}
      </Svg>
    );
  };
}
