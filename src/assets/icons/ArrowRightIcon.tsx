import {Path} from 'react-native-svg';

import {createIcon} from './createIcon';

export const ArrowRightIcon = createIcon(<Path d="m9 5 7 7-7 7" />);
