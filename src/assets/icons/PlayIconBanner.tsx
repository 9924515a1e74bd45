import {Path} from 'react-native-svg';

import {createIcon} from './createIcon';

export const PlayIconBanner = createIcon(
  <Path
    d="M7.5 5.3v13.4a.8.8 0 0 0 1.22.68l10.7-6.7a.8.8 0 0 0 0-1.36L8.72 4.62a.8.8 0 0 0-1.22.68z"
    fill="currentColor"
  />,
);
