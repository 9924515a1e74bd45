import {Path} from 'react-native-svg';

import {createIcon} from './createIcon';

export const ExploreActiveIcon = createIcon(
  <Path
    d="M12 3a9 9 0 1 0 0 18 9 9 0 0 0 0-18zm4.2 4.8-2.5 5.9-5.9 2.5 2.5-5.9z"
    fill="currentColor"
    fillRule="evenodd"
  />,
);
