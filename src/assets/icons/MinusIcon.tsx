import {Path} from 'react-native-svg';

import {createIcon} from './createIcon';

export const MinusIcon = createIcon(<Path d="M5 12h14" />);
