import {Circle, Path} from 'react-native-svg';

import {createIcon} from './createIcon';

export const SearchIcon = createIcon(
  <>
    <Circle cx={11} cy={11} r={6.5} />
    <Path d="m16 16 4.5 4.5" />
  </>,
);
