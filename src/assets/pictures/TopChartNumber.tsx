/*
 * Draws a rank as SVG text on a grid 100 units high, whatever the size asked for. One vertical
 * gradient serves both looks: it fills the digits when lit, and otherwise colours the stroke
 * around a near-black fill.
 */
import {useId} from 'react';
import {Defs, LinearGradient, Stop, Svg, Text} from 'react-native-svg';

import {IN_ORDER} from '../icons/createIcon';

export type TopChartNumberProps = {rank: number; width: number; height: number; isLight?: boolean};

/** A rank as tall as its poster: an outline, or filled with light. */
export function TopChartNumber({rank, width, height, isLight = false}: TopChartNumberProps) {
  const id = useId();
  // Gives the grid the proportions of the box, so the digits aren't distorted: 60 by 120 makes it
  // 50 wide, with the text centred at 25.
  const gridWidth = (width / height) * 100;
  return (
    <Svg
      width={width}
      height={height}
      viewBox={`0 0 ${gridWidth} 100`}
      style={IN_ORDER}
      aria-label={`${rank}`}
    >
      <Defs>
        <LinearGradient id={id} x1="0" y1="0" x2="0" y2="1">
          <Stop offset="0" stopColor="#FFFFFF" stopOpacity={isLight ? 1 : 0.9} />
          <Stop offset="1" stopColor={isLight ? '#A7A3FF' : '#4E45FF'} stopOpacity={isLight ? 1 : 0.6} />
        </LinearGradient>
      </Defs>
      <Text
        x={gridWidth / 2}
        y={92}
        textAnchor="middle"
        fontFamily="AlbertSans-ExtraBold"
        fontSize={122}
        letterSpacing={-8}
        fill={isLight ? `url(#${id})` : '#040405'}
        stroke={isLight ? 'none' : `url(#${id})`}
        strokeWidth={2.5}
      >
        {rank}
      </Text>
    </Svg>
  );
}
