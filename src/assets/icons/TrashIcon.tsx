import {Path} from 'react-native-svg';

import {createIcon} from './createIcon';

export const TrashIcon = createIcon(
  <Path d="M4.5 6.5h15M9.5 6.5V4h5v2.5M6.5 6.5l.8 12a1.6 1.6 0 0 0 1.6 1.5h6.2a1.6 1.6 0 0 0 1.6-1.5l.8-12M10 10.5v5.5M14 10.5v5.5" />,
);
