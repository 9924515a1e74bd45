import {Path} from 'react-native-svg';

import {createIcon} from './createIcon';

export const ChatIcon = createIcon(
  <Path d="M6 4.5h12A2.5 2.5 0 0 1 20.5 7v7a2.5 2.5 0 0 1-2.5 2.5h-6L7.5 20v-3.5H6A2.5 2.5 0 0 1 3.5 14V7A2.5 2.5 0 0 1 6 4.5zM8 9h8M8 12.3h5" />,
);
