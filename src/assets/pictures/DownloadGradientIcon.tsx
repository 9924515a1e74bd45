import {Ellipse, Path, Rect} from 'react-native-svg';

import {createPicture} from './createPicture';

/** The empty place of downloads. */
export const DownloadGradientIcon = createPicture(370, 250, ({deep, glow, gold, pink, violet}) => (
  <>
    <Ellipse cx={185} cy={125} rx={180} ry={118} fill={glow} />
    <Rect x={82} y={66} width={80} height={118} rx={13} fill={deep} transform="rotate(-12 122 125)" />
    <Rect x={208} y={66} width={80} height={118} rx={13} fill={deep} transform="rotate(12 248 125)" />
    <Rect x={137} y={46} width={96} height={142} rx={15} fill={violet} />
    <Path d="M185 88v52M163 120l22 22 22-22" stroke="#FFFFFF" strokeWidth={10} />
    <Path d="M158 164h54" stroke="#FFFFFF" strokeWidth={10} />
    <Path
      d="M296 45c2.1 9.3 5.7 12.9 15 15-9.3 2.1-12.9 5.7-15 15-2.1-9.3-5.7-12.9-15-15 9.3-2.1 12.9-5.7 15-15z"
      fill={gold}
    />
    <Path
      d="M70 65c1.5 6.8 4.2 9.5 11 11-6.8 1.5-9.5 4.2-11 11-1.5-6.8-4.2-9.5-11-11 6.8-1.5 9.5-4.2 11-11z"
      fill={pink}
    />
  </>
));
