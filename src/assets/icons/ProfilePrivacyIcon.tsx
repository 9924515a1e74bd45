import {Path} from 'react-native-svg';

import {createIcon} from './createIcon';

export const ProfilePrivacyIcon = createIcon(
  <Path d="M12 3.5 5 6v5.5c0 4.4 2.9 7.4 7 9 4.1-1.6 7-4.6 7-9V6zM9 12l2.2 2.2L15 10.3" />,
);
