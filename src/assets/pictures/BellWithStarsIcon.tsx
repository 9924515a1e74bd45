import {Circle, Path} from 'react-native-svg';

import {createPicture} from './createPicture';

/** A bell among stars: something is about to come out. */
export const BellWithStarsIcon = createPicture(200, 200, ({glow, gold, light, pink, violet}) => (
  <>
    <Circle cx={100} cy={100} r={96} fill={glow} />
    <Path d="M88 146a14 14 0 0 0 28 3z" fill={violet} />
    <Path
      d="M100 44a8 8 0 0 1 8 8v4c20 4 33 20 34 42 1 21 5 29 14 36 5 4 2 12-5 12H49c-7 0-10-8-5-12 9-7 13-15 14-36 1-22 14-38 34-42v-4a8 8 0 0 1 8-8z"
      fill={light}
    />
    <Path d="M72 98c1-15 9-26 21-30" stroke="#FFFFFF" strokeOpacity={0.8} strokeWidth={6} />
    <Path
      d="M160 32c2.8 12.4 7.6 17.2 20 20-12.4 2.8-17.2 7.6-20 20-2.8-12.4-7.6-17.2-20-20 12.4-2.8 17.2-7.6 20-20z"
      fill={gold}
    />
    <Path
      d="M42 53c1.8 8.1 4.9 11.2 13 13-8.1 1.8-11.2 4.9-13 13-1.8-8.1-4.9-11.2-13-13 8.1-1.8 11.2-4.9 13-13z"
      fill={gold}
    />
    <Path
      d="M168 106c1.4 6.2 3.8 8.6 10 10-6.2 1.4-8.6 3.8-10 10-1.4-6.2-3.8-8.6-10-10 6.2-1.4 8.6-3.8 10-10z"
      fill={pink}
    />
  </>
));
