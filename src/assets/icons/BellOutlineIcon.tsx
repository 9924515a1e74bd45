import {Path} from 'react-native-svg';

import {createIcon} from './createIcon';

export const BellOutlineIcon = createIcon(
  <>
    <Path d="M6 10a6 6 0 1 1 12 0c0 4.2 1.6 5.6 2 6.5H4c.4-.9 2-2.3 2-6.5z" />
    <Path d="M9.8 19.5a2.4 2.4 0 0 0 4.4 0" />
  </>,
);
