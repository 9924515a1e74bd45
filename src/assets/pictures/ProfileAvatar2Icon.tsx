import {Circle, Path} from 'react-native-svg';

import {createPicture} from './createPicture';

/** Stands for a signed-in viewer without a picture. */
export const ProfileAvatar2Icon = createPicture(64, 64, ({gold, light, violet}) => (
  <>
    <Circle cx={32} cy={32} r={32} fill={violet} />
    <Circle cx={32} cy={25} r={11} fill={light} />
    <Path d="M12.5 57a20 20 0 0 1 39 0 32 32 0 0 1-39 0z" fill={light} />
    <Path
      d="M50 7c1.0 4.3 2.7 6.0 7 7-4.3 1.0-6.0 2.7-7 7-1.0-4.3-2.7-6.0-7-7 4.3-1.0 6.0-2.7 7-7z"
      fill={gold}
    />
  </>
));
