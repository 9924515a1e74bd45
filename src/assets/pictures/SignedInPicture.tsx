import {Circle, Path} from 'react-native-svg';

import {createPicture} from './createPicture';

/** Somebody who is known here now. */
export const SignedInPicture = createPicture(200, 200, ({deep, glow, gold, light, pink, violet}) => (
  <>
    <Circle cx={100} cy={100} r={96} fill={glow} />
    <Circle cx={96} cy={100} r={64} fill={deep} />
    <Circle cx={96} cy={82} r={24} fill={light} />
    <Path d="M52 146a46 46 0 0 1 88 0 64 64 0 0 1-88 0z" fill={light} />
    <Circle cx={146} cy={140} r={26} fill={violet} />
    <Path d="m135 141 8 8 15-16" stroke="#FFFFFF" strokeWidth={7} />
    <Path
      d="M156 38c2.4 10.6 6.5 14.7 17 17-10.5 2.4-14.6 6.5-17 17-2.4-10.5-6.5-14.6-17-17 10.5-2.3 14.6-6.4 17-17z"
      fill={gold}
    />
    <Circle cx={36} cy={58} r={6} fill={pink} />
  </>
));
