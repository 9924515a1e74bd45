import {Circle, Path} from 'react-native-svg';

import {createIcon} from './createIcon';

export const ProfileSettingsIcon = createIcon(
  <>
    <Circle cx={12} cy={12} r={3} />
    <Path d="m10.3 3.5-.4 2.2-1.8 1-2.1-.8-1.7 3 1.7 1.4v2.1l-1.7 1.4 1.7 3 2.1-.8 1.8 1 .4 2.2h3.4l.4-2.2 1.8-1 2.1.8 1.7-3-1.7-1.4v-2.1l1.7-1.4-1.7-3-2.1.8-1.8-1-.4-2.2z" />
  </>,
);
