import {Circle, Path, Rect} from 'react-native-svg';

import {createPicture} from './createPicture';

/** A bin, for the sheet that asks before something is deleted. */
export const DeletePicture = createPicture(327, 220, ({glow, light, violet}) => (
  <>
    <Circle cx={163.5} cy={110} r={108} fill={glow} />
    <Path d="M119 84h89l-7 85a14 14 0 0 1-14 13h-47a14 14 0 0 1-14-13z" fill={violet} />
    <Path
      d="m143 103 3 59M163.5 103v59M184 103l-3 59"
      stroke="#1B1455"
      strokeOpacity={0.55}
      strokeWidth={7}
    />
    <Path d="m146 60 1-6a7 7 0 0 1 6-6l17-2.4a7 7 0 0 1 8 5l1.5 5" stroke={light} strokeWidth={7} />
    <Rect x={109} y={62} width={109} height={16} rx={8} fill={light} transform="rotate(-8 163 70)" />
  </>
));
