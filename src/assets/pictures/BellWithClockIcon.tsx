import {Circle, Path} from 'react-native-svg';

import {createPicture} from './createPicture';

/** A bell with a clock: a reminder. */
export const BellWithClockIcon = createPicture(200, 200, ({deep, glow, gold, light, violet}) => (
  <>
    <Circle cx={100} cy={100} r={96} fill={glow} />
    <Path d="M88 146a14 14 0 0 0 28 3z" fill={violet} />
    <Path
      d="M100 44a8 8 0 0 1 8 8v4c20 4 33 20 34 42 1 21 5 29 14 36 5 4 2 12-5 12H49c-7 0-10-8-5-12 9-7 13-15 14-36 1-22 14-38 34-42v-4a8 8 0 0 1 8-8z"
      fill={light}
    />
    <Path d="M72 98c1-15 9-26 21-30" stroke="#FFFFFF" strokeOpacity={0.8} strokeWidth={6} />
    <Circle cx={146} cy={132} r={30} fill={deep} />
    <Circle cx={146} cy={132} r={23} fill={gold} />
    <Path d="M146 118v15l10 6" stroke="#1B1455" strokeWidth={5} />
  </>
));
