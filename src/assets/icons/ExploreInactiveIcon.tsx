import {Circle, Path} from 'react-native-svg';

import {createIcon} from './createIcon';

export const ExploreInactiveIcon = createIcon(
  <>
    <Circle cx={12} cy={12} r={9} />
    <Path d="m16 8-2.4 5.6L8 16l2.4-5.6z" />
  </>,
);
