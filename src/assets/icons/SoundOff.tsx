import {Path} from 'react-native-svg';

import {createIcon} from './createIcon';

export const SoundOff = createIcon(
  <>
    <Path d="M4 9.5v5h3.2L12 18.5v-13L7.2 9.5z" />
    <Path d="m16 9.5 5 5M21 9.5l-5 5" />
  </>,
);
