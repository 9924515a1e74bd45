import {Path} from 'react-native-svg';

import {createIcon} from './createIcon';

export const PreviousEpisodeIcon = createIcon(
  <>
    <Path d="M19 6v12a.7.7 0 0 1-1.1.58l-9-6a.7.7 0 0 1 0-1.16l9-6A.7.7 0 0 1 19 6z" fill="currentColor" />
    <Path d="M5.5 5.5v13" />
  </>,
);
