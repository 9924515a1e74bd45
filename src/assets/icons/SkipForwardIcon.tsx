import {Path} from 'react-native-svg';

import {createIcon} from './createIcon';

export const SkipForwardIcon = createIcon(
  <Path d="M12 4.5a8 8 0 1 0 8 8M12 1.8l3 2.7-3 2.7M10 10v5M13 10h3v2.3h-2.5" />,
);
