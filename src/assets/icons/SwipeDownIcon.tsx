import {Path} from 'react-native-svg';

import {createIcon} from './createIcon';

export const SwipeDownIcon = createIcon(<Path d="m6 6 6 5.5L18 6M6 12.5l6 5.5 6-5.5" />);
