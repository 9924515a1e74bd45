import {Path} from 'react-native-svg';

import {createIcon} from './createIcon';

export const MyAccountAwardsIcon = createIcon(
  <Path d="M8 4h8v5.5a4 4 0 0 1-8 0zM8 5.5H4.5c0 3 1.3 4.8 3.7 5M16 5.5h3.5c0 3-1.3 4.8-3.7 5M12 13.5V17M8.5 20h7M9.5 20a2.5 2.5 0 0 1 5 0" />,
);
