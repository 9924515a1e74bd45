import {Path} from 'react-native-svg';

import {createIcon} from './createIcon';

export const MyListTabIcon = createIcon(
  <Path d="M6.5 5.5a2 2 0 0 1 2-2h7a2 2 0 0 1 2 2v15L12 16.6l-5.5 3.9z" />,
);
