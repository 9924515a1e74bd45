import {Path} from 'react-native-svg';

import {createIcon} from './createIcon';

export const SwipeUpIcon = createIcon(<Path d="m6 11.5 6-5.5 6 5.5M6 18l6-5.5 6 5.5" />);
