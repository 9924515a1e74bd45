import {Path} from 'react-native-svg';

import {createIcon} from './createIcon';

export const ProfileSectionsFindYourVibeIcon = createIcon(
  <Path d="M12 3.5c.7 4.7 3.3 7.3 8 8-4.7.7-7.3 3.3-8 8-.7-4.7-3.3-7.3-8-8 4.7-.7 7.3-3.3 8-8z" />,
);
