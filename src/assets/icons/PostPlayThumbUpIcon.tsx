import {Path} from 'react-native-svg';

import {createIcon} from './createIcon';

export const PostPlayThumbUpIcon = createIcon(
  <>
    <Path d="M7.5 11 11 3.5a2.3 2.3 0 0 1 2.3 2.3V9.5h4.9a2 2 0 0 1 2 2.3l-1.1 6.7a2 2 0 0 1-2 1.7H7.5z" />
    <Path d="M7.5 11H4.5a1 1 0 0 0-1 1v7.2a1 1 0 0 0 1 1h3" />
  </>,
);
