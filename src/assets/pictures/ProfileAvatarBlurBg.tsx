import {Circle} from 'react-native-svg';

import {createPicture} from './createPicture';

/** Light behind the picture of a viewer. */
export const ProfileAvatarBlurBg = createPicture(64, 64, ({glow}) => (
  <Circle cx={32} cy={32} r={32} fill={glow} />
));
