import {Circle, Path} from 'react-native-svg';

import {createIcon} from './createIcon';

export const CheckCircleIcon = createIcon(
  <>
    <Circle cx={12} cy={12} r={9} />
    <Path d="m8 12.3 2.8 2.7L16 9.7" />
  </>,
);
