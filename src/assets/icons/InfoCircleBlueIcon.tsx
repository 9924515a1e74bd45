import {Circle, Path} from 'react-native-svg';

import {createIcon} from './createIcon';

export const InfoCircleBlueIcon = createIcon(
  <>
    <Circle cx={12} cy={12} r={9} />
    <Path d="M12 11.5v5M12 7.8v.1" />
  </>,
);
