import {Path} from 'react-native-svg';

import {createIcon} from './createIcon';

export const VolumeOn = createIcon(
  <>
    <Path d="M4 9.5v5h3.2L12 18.5v-13L7.2 9.5z" fill="currentColor" />
    <Path d="M15.5 9a4.2 4.2 0 0 1 0 6M18 6.3a8 8 0 0 1 0 11.4" />
  </>,
);
