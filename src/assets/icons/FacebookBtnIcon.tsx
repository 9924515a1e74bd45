import {Path} from 'react-native-svg';

import {createIcon} from './createIcon';

export const FacebookBtnIcon = createIcon(
  <Path
    d="M14 13.5h2.5l1-4H14v-2c0-1.03 0-2 2-2h1.5V2.14c-.33-.04-1.56-.14-2.86-.14C11.93 2 10 3.66 10 6.7v2.8H7v4h3V22h4z"
    fill="currentColor"
    stroke="none"
  />,
);
