import {Path} from 'react-native-svg';

import {createIcon} from './createIcon';

export const PhoneIcon = createIcon(
  <Path d="M8.6 4.3 6 4a2 2 0 0 0-2.2 2.2 15.5 15.5 0 0 0 14 14A2 2 0 0 0 20 18l-.3-2.6a1.5 1.5 0 0 0-1.1-1.3l-2.5-.6a1.5 1.5 0 0 0-1.5.5l-1 1.2a12 12 0 0 1-4.8-4.8l1.2-1a1.5 1.5 0 0 0 .5-1.5l-.6-2.5a1.5 1.5 0 0 0-1.3-1.1z" />,
);
