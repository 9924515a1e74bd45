/*
 * Draws a rank as outlined SVG text that scales with the height asked for.
 */
import {type ColorValue} from 'react-native';
import {Svg, Text} from 'react-native-svg';

import {EFont} from '#/core/constants/enumerations/EFont';

type Props = {rank: number; color: ColorValue; height: number};

/** A digit's width in units of its height. */
const DIGIT = 0.7;

export function RankNumber({rank, color, height}: Props) {
  const text = String(rank);
  // Rank 10 at height 50 is 50 * 0.7 * 2 = 70 wide. Its viewBox is 140 by 100, the same
  // proportion, so the digits are scaled evenly.
  const width = height * DIGIT * text.length;
  return (
    <Svg width={width} height={height} viewBox={`0 0 ${100 * DIGIT * text.length} 100`} aria-label={text}>
      <Text
        x={4}
        y={92}
        fontFamily={EFont.AlbertSansExtraBold}
        fontSize={112}
        letterSpacing={-6}
        fill={color}
        stroke="#040405"
        strokeWidth={3}
      >
        {text}
      </Text>
    </Svg>
  );
}
