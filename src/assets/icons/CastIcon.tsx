import {Path} from 'react-native-svg';

import {createIcon} from './createIcon';

export const CastIcon = createIcon(
  <Path d="M3.5 8V6.5a2 2 0 0 1 2-2h13a2 2 0 0 1 2 2v11a2 2 0 0 1-2 2H14M3.5 12a7.5 7.5 0 0 1 7.5 7.5M3.5 16a3.5 3.5 0 0 1 3.5 3.5M3.5 19.4v.1" />,
);
