import {Path} from 'react-native-svg';

import {createIcon} from './createIcon';

export const ProfileSectionsYourWeeklyTopIcon = createIcon(<Path d="M5 20v-6M12 20V4.5M19 20V9.5" />);
