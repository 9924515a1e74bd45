import {Circle, Path} from 'react-native-svg';

import {createIcon} from './createIcon';

export const ClockIcon = createIcon(
  <>
    <Circle cx={12} cy={12} r={9} />
    <Path d="M12 7v5.3l3.3 2" />
  </>,
);
