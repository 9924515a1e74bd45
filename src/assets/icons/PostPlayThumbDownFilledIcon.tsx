import {Path} from 'react-native-svg';

import {createIcon} from './createIcon';

export const PostPlayThumbDownFilledIcon = createIcon(
  <>
    <Path
      d="M16.5 13 13 20.5a2.3 2.3 0 0 1-2.3-2.3V14.5H5.8a2 2 0 0 1-2-2.3l1.1-6.7a2 2 0 0 1 2-1.7h9.6z"
      fill="currentColor"
    />
    <Path d="M19.5 13a1 1 0 0 0 1-1V4.8a1 1 0 0 0-1-1h-.3V13z" fill="currentColor" />
  </>,
);
