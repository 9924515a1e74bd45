import {Path} from 'react-native-svg';

import {createIcon} from './createIcon';

export const PlaybackSpeedTriangleIcon = createIcon(
  <Path
    d="M3.5 6.8v10.4a.7.7 0 0 0 1.1.57L12 12.6v4.6a.7.7 0 0 0 1.1.57l7.5-5.2a.7.7 0 0 0 0-1.14l-7.5-5.2a.7.7 0 0 0-1.1.57v4.6L4.6 6.23a.7.7 0 0 0-1.1.57z"
    fill="currentColor"
  />,
);
