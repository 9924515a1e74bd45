import {type ColorValue} from 'react-native';
import {Path, Svg} from 'react-native-svg';

import {IN_ORDER} from './createIcon';

type Props = {width?: number; height?: number; marginVertical?: number; color?: ColorValue};

/** The studio's lettering. */
export const KelvoranLogo = ({width = 404, height = 113, marginVertical, color = '#FFFFFF'}: Props) => (
  <Svg
    width={width}
    height={height}
    style={[IN_ORDER, {marginVertical}]}
    viewBox="0 0 404 113"
    fill="none"
    stroke="currentColor"
    strokeWidth={11}
    strokeLinecap="round"
    strokeLinejoin="round"
    color={color}
    aria-label="Kelvoran Studios"
  >
    <Path d="M12 22v69M44 22 12 57l32 34M94 22H64v69h30M64 56h25M114 22v69h28M154 22l18 69 18-69" />
    <Path d="M224 21c-13 0-20 15-20 35.5S211 92 224 92s20-15 20-35.5S237 21 224 21z" />
    <Path d="M262 91V22h14c12 0 19 7 19 18s-7 18-19 18h-14M279 58l17 33M308 91l17-69 17 69M314 70h22M358 91V22l34 69V22" />
  </Svg>
);
