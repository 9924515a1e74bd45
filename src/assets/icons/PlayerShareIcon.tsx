import {Path} from 'react-native-svg';

import {createIcon} from './createIcon';

export const PlayerShareIcon = createIcon(
  <Path d="M13.5 5v4C7 9.5 4 13.5 3.5 19c2.5-3.5 5.5-5 10-5v4.2L21 11.5z" />,
);
