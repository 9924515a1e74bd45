import {Path} from 'react-native-svg';

import {createIcon} from './createIcon';

export const LogInIcon = createIcon(
  <Path d="M14 4h3.5a2 2 0 0 1 2 2v12a2 2 0 0 1-2 2H14M10.5 7.5 15 12l-4.5 4.5M14.5 12H4.5" />,
);
