import {type ReactNode} from 'react';
import {type ColorValue} from 'react-native';
import {Svg} from 'react-native-svg';

export type IconProps = {
  width?: number;
  height?: number;
  /** `fill` and `stroke` say the same: an icon has one colour. */
  color?: ColorValue;
  fill?: ColorValue;
  stroke?: ColorValue;
  opacity?: number;
  fillOpacity?: number;
};

const LINES = {
  fill: 'none',
  stroke: 'currentColor',
  strokeWidth: 1.75,
  strokeLinecap: 'round',
  strokeLinejoin: 'round',
} as const;

/** The browser paints an element without it below its absolutely placed siblings. */
export const IN_ORDER = {position: 'relative'} as const;

/**
 * The icon set's grid is 24 wide and 24 high with 2 kept free at the edges; lines are 1.75 wide with
 * round ends and corners. A shape of a filled icon sets `fill="currentColor"`.
 */
export function createIcon(drawing: ReactNode) {
  return function Icon({width = 24, height = width, color, fill, stroke, opacity, fillOpacity}: IconProps) {
    return (
      <Svg
        {...LINES}
        // Android leaves out fractions, which shows in small icons.
        width={Math.round(width)}
        height={Math.round(height)}
        viewBox="0 0 24 24"
        color={color ?? fill ?? stroke ?? '#FFFFFF'}
        opacity={opacity}
        style={IN_ORDER}
        fillOpacity={fillOpacity}
      >
        {drawing}
      </Svg>
    );
  };
}
