import {Path} from 'react-native-svg';

import {createIcon} from './createIcon';

export const PencilFilledIcon = createIcon(
  <Path d="m4 20 .9-4.1L16.2 4.6a2 2 0 0 1 2.8 0l.4.4a2 2 0 0 1 0 2.8L8.1 19.1z" fill="currentColor" />,
);
