import {Circle, Path, Rect} from 'react-native-svg';

import {createPicture} from '#/assets/pictures/createPicture';

/** A clapperboard that lost its connection. */
export const LoadErrorPicture = createPicture(120, 120, ({glow, light, violet, pink}) => (
  <>
    <Circle cx={60} cy={60} r={60} fill={glow} />
    <Rect x={22} y={50} width={76} height={48} rx={9} fill={violet} />
    <Path d="m23 47 3-14a7 7 0 0 1 8-5l58 11a7 7 0 0 1 6 7l-1 4z" fill={light} />
    <Path d="m42 30-6 17M61 33l-6 16M80 37l-6 13" stroke="#1B1455" strokeWidth={6} />
    <Path d="M45 70a22 22 0 0 1 30 0M52 78.5a11 11 0 0 1 16 0" stroke="#FFFFFF" strokeWidth={5} />
    <Circle cx={60} cy={87} r={3.4} fill="#FFFFFF" />
    <Circle cx={92} cy={92} r={15} fill={pink} />
    <Path d="m87 87 10 10M97 87 87 97" stroke="#FFFFFF" strokeWidth={4.5} />
  </>
));
