import {Path} from 'react-native-svg';

import {createIcon} from './createIcon';

export const LogOutIcon = createIcon(
  <Path d="M10 4H6.5a2 2 0 0 0-2 2v12a2 2 0 0 0 2 2H10M15 7.5l4.5 4.5-4.5 4.5M19 12H9.5" />,
);
