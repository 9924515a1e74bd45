import {Circle, Path} from 'react-native-svg';

import {createPicture} from './createPicture';

/** Stands for a guest. */
export const ProfileAvatar1Icon = createPicture(64, 64, ({deep, light}) => (
  <>
    <Circle cx={32} cy={32} r={32} fill={deep} />
    <Circle cx={32} cy={25} r={11} fill={light} />
    <Path d="M12.5 57a20 20 0 0 1 39 0 32 32 0 0 1-39 0z" fill={light} />
  </>
));
