import {Circle, Path} from 'react-native-svg';

import {createIcon} from './createIcon';

export const CancelCircleIcon = createIcon(
  <>
    <Circle cx={12} cy={12} r={9} />
    <Path d="m9 9 6 6M15 9l-6 6" />
  </>,
);
