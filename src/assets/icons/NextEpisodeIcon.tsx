import {Path} from 'react-native-svg';

import {createIcon} from './createIcon';

export const NextEpisodeIcon = createIcon(
  <>
    <Path d="M5 6v12a.7.7 0 0 0 1.1.58l9-6a.7.7 0 0 0 0-1.16l-9-6A.7.7 0 0 0 5 6z" fill="currentColor" />
    <Path d="M18.5 5.5v13" />
  </>,
);
