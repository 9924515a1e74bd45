import {Path} from 'react-native-svg';

import {createIcon} from './createIcon';

export const MyAccountSupportIcon = createIcon(
  <Path d="M4 13v-1a8 8 0 0 1 16 0v1M4 13.5h2.5v5H5.5A1.5 1.5 0 0 1 4 17zM20 13.5h-2.5v5h1A1.5 1.5 0 0 0 20 17zM18.5 18.5c0 1.5-2 2.5-4.5 2.5" />,
);
