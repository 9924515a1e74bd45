import {Circle, Path} from 'react-native-svg';

import {createIcon} from './createIcon';

export const WarningCircleIcon = createIcon(
  <>
    <Circle cx={12} cy={12} r={9} />
    <Path d="M12 7.5v5M12 16.2v.1" />
  </>,
);
