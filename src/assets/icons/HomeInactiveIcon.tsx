import {Path} from 'react-native-svg';

import {createIcon} from './createIcon';

export const HomeInactiveIcon = createIcon(
  <>
    <Path d="M4 10.6 12 4l8 6.6V18a2 2 0 0 1-2 2H6a2 2 0 0 1-2-2z" />
    <Path d="M9.5 20v-5.5h5V20" />
  </>,
);
