import {Path} from 'react-native-svg';

import {createIcon} from './createIcon';

export const HeartIcon = createIcon(
  <Path d="M12 20 4.9 13.1a4.7 4.7 0 0 1 0-6.7 4.7 4.7 0 0 1 6.6 0l.5.5.5-.5a4.7 4.7 0 0 1 6.6 0 4.7 4.7 0 0 1 0 6.7z" />,
);
