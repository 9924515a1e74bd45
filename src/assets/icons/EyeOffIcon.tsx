import {Path} from 'react-native-svg';

import {createIcon} from './createIcon';

export const EyeOffIcon = createIcon(
  <Path d="M9.9 6.2A9.8 9.8 0 0 1 12 6c3.8 0 7 2 9.2 6a15 15 0 0 1-2.2 3M15.5 17.3a9.3 9.3 0 0 1-3.5.7c-3.8 0-7-2-9.2-6a14 14 0 0 1 3.7-4.3M3.5 3.5l17 17" />,
);
