import {type ComponentType} from 'react';
import {Circle, Path, Svg, Text} from 'react-native-svg';

import {EFont} from '#/core/constants/enumerations/EFont';

type Props = {fill: string};

const HEIGHT = 32;

const PressLogoOneIcon = ({fill}: Props) => (
  <Svg width={150} height={HEIGHT} viewBox="0 0 150 32" fill={fill}>
    <Path d="M4 6h4v20H4zM10 10h4v12h-4zM16 6h4v20h-4z" />
    <Text x={30} y={23} fontFamily={EFont.AlbertSansExtraBold} fontSize={21} letterSpacing={3}>
      ORTIVA
    </Text>
  </Svg>
);

const PressLogoTwoIcon = ({fill}: Props) => (
  <Svg width={190} height={HEIGHT} viewBox="0 0 190 32" fill={fill}>
    <Text x={95} y={23} textAnchor="middle" fontFamily={EFont.AlbertSansMedium} fontSize={22}>
      The Velmont Post
    </Text>
  </Svg>
);

const PressLogoThreeIcon = ({fill}: Props) => (
  <Svg width={140} height={HEIGHT} viewBox="0 0 140 32" fill={fill}>
    <Circle cx={15} cy={16} r={9} fill="none" stroke={fill} strokeWidth={4} />
    <Path d="m18 18 8 8" stroke={fill} strokeWidth={4} />
    <Text x={34} y={23} fontFamily={EFont.Caption5Bold} fontSize={22}>
      quillon
    </Text>
  </Svg>
);

/** In the order of their turns. */
export const PRESS_LOGOS: readonly ComponentType<Props>[] = [
  PressLogoOneIcon,
  PressLogoTwoIcon,
  PressLogoThreeIcon,
];
