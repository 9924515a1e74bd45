import {Circle, Path} from 'react-native-svg';

import {createPicture} from './createPicture';

/** Done. */
export const CheckWithRadialBg = createPicture(96, 96, ({glow, violet}) => (
  <>
    <Circle cx={48} cy={48} r={48} fill={glow} />
    <Circle cx={48} cy={48} r={28} fill={violet} />
    <Path d="m36 49 8 8 17-17" stroke="#FFFFFF" strokeWidth={6} />
  </>
));
