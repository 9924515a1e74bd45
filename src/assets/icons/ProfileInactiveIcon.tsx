import {Circle, Path} from 'react-native-svg';

import {createIcon} from './createIcon';

export const ProfileInactiveIcon = createIcon(
  <>
    <Circle cx={12} cy={8} r={4} />
    <Path d="M4.5 20a7.5 7.5 0 0 1 15 0" />
  </>,
);
