import {Path} from 'react-native-svg';

import {createIcon} from './createIcon';

export const ProfileSectionsWatchHistoryIcon = createIcon(
  <Path d="M4.5 12a7.5 7.5 0 1 0 2.4-5.5L4.5 9M4.5 4.5V9H9M12 8v4.3l2.8 1.7" />,
);
