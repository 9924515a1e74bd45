import {Circle, Path, Rect} from 'react-native-svg';

import {createPicture} from './createPicture';

/** The same list on every device. */
export const StayConnectedIcon = createPicture(200, 200, ({deep, glow, gold, light, pink, violet}) => (
  <>
    <Circle cx={100} cy={100} r={96} fill={glow} />
    <Rect x={30} y={44} width={112} height={84} rx={12} fill={deep} />
    <Rect x={37} y={51} width={98} height={70} rx={7} fill={violet} />
    <Path d="M78 70v32l27-16z" fill={light} />
    <Rect x={104} y={72} width={66} height={106} rx={13} fill={deep} />
    <Rect x={110} y={78} width={54} height={94} rx={8} fill={light} />
    <Circle cx={137} cy={104} r={13} fill={violet} />
    <Path d="M116 139a21 21 0 0 1 42 0z" fill={violet} />
    <Path d="M122 155h30" stroke="#8F8BFF" strokeWidth={6} />
    <Path d="M46 158c-6-12-24-8-24 6 0 11 14 19 24 27 10-8 24-16 24-27 0-14-18-18-24-6z" fill={pink} />
    <Path
      d="M160 26c2.4 10.6 6.5 14.7 17 17-10.5 2.4-14.6 6.5-17 17-2.4-10.5-6.5-14.6-17-17 10.5-2.3 14.6-6.4 17-17z"
      fill={gold}
    />
  </>
));
