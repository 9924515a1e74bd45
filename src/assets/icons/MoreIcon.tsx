import {Circle} from 'react-native-svg';

import {createIcon} from './createIcon';

export const MoreIcon = createIcon(
  <>
    <Circle cx={5.5} cy={12} r={1.3} fill="currentColor" />
    <Circle cx={12} cy={12} r={1.3} fill="currentColor" />
    <Circle cx={18.5} cy={12} r={1.3} fill="currentColor" />
  </>,
);
