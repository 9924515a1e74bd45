import {type ColorValue} from 'react-native';
import {Path, Svg} from 'react-native-svg';

import {IN_ORDER} from './createIcon';
import {KELVORAN_LETTERS, LETTER_WIDTH} from './kelvoranLetters';

export type KelvoranLogoProps = {
  width?: number;
  height?: number;
  marginVertical?: number;
  color?: ColorValue;
};

/** The studio's lettering. */
export const KelvoranLogo = ({
  width = 404,
  height = 113,
  marginVertical,
  color = '#FFFFFF',
}: KelvoranLogoProps) => (
  <Svg
    width={width}
    height={height}
    style={[IN_ORDER, {marginVertical}]}
    viewBox="0 0 404 113"
    fill="none"
    stroke="currentColor"
    strokeWidth={LETTER_WIDTH}
    strokeLinecap="round"
    strokeLinejoin="round"
    color={color}
    aria-label="Kelvoran Studios"
  >
    {KELVORAN_LETTERS.map(letters => (
      <Path key={letters} d={letters} />
    ))}
  </Svg>
);
