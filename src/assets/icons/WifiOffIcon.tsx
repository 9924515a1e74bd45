import {Path} from 'react-native-svg';

import {createIcon} from './createIcon';

export const WifiOffIcon = createIcon(
  <Path d="M8.7 15.4a4.8 4.8 0 0 1 6.6 0M5.4 12a9.6 9.6 0 0 1 4-2.4M13.8 9.4a9.6 9.6 0 0 1 4.8 2.6M2.5 8.7A14 14 0 0 1 7 5.9M11 5a14 14 0 0 1 10.5 3.7M12 19v.1M3.5 3.5l17 17" />,
);
