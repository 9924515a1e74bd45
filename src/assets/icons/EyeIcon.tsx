import {Circle, Path} from 'react-native-svg';

import {createIcon} from './createIcon';

export const EyeIcon = createIcon(
  <>
    <Path d="M2.8 12C5 8 8.2 6 12 6s7 2 9.2 6c-2.2 4-5.4 6-9.2 6s-7-2-9.2-6z" />
    <Circle cx={12} cy={12} r={2.8} />
  </>,
);
