import {Path} from 'react-native-svg';

import {createIcon} from './createIcon';

export const LeftArrowIcon = createIcon(<Path d="m15 5-7 7 7 7" />);
