import {Circle, Path, Rect} from 'react-native-svg';

import {createPicture} from './createPicture';

/** A robot with a page to read. */
export const RobotPicture = createPicture(200, 200, ({deep, glow, gold, light, pink, violet}) => (
  <>
    <Circle cx={100} cy={100} r={96} fill={glow} />
    <Path d="M100 44V26" stroke="#8F8BFF" strokeWidth={6} />
    <Circle cx={100} cy={22} r={8} fill={pink} />
    <Rect x={36} y={70} width={14} height={30} rx={7} fill={violet} />
    <Rect x={150} y={70} width={14} height={30} rx={7} fill={violet} />
    <Rect x={46} y={42} width={108} height={84} rx={26} fill={light} />
    <Rect x={58} y={56} width={84} height={52} rx={18} fill={deep} />
    <Circle cx={82} cy={80} r={8} fill={gold} />
    <Circle cx={118} cy={80} r={8} fill={gold} />
    <Path d="M90 96c6 5 14 5 20 0" stroke="#FFFFFF" strokeWidth={4} />
    <Path d="M52 184c0-30 18-48 48-48s48 18 48 48z" fill={violet} />
    <Rect x={112} y={130} width={50} height={58} rx={7} fill={light} transform="rotate(10 137 159)" />
    <Path d="m123 146 30 5M121 158l30 5M119 170l18 3" stroke="#8F8BFF" strokeWidth={5} />
  </>
));
