import {Circle, Path, Rect} from 'react-native-svg';

import {createPicture} from './createPicture';

/** A letter that has just been opened. */
export const OpenMailImage = createPicture(200, 200, ({deep, glow, light, pink, violet}) => (
  <>
    <Circle cx={100} cy={100} r={96} fill={glow} />
    <Path d="M46 88 100 48l54 40v58a10 10 0 0 1-10 10H56a10 10 0 0 1-10-10z" fill={deep} />
    <Rect x={60} y={58} width={80} height={74} rx={8} fill={light} />
    <Path d="M74 78h52M74 92h34" stroke="#8F8BFF" strokeWidth={6} />
    <Path d="m46 92 54 38 54-38v54a10 10 0 0 1-10 10H56a10 10 0 0 1-10-10z" fill={violet} />
    <Path d="m50 152 36-30M150 152l-36-30" stroke="#FFFFFF" strokeOpacity={0.35} strokeWidth={4} />
    <Path d="M150 60c-5-10-20-7-20 5 0 9 12 16 20 22 8-6 20-13 20-22 0-12-15-15-20-5z" fill={pink} />
  </>
));
