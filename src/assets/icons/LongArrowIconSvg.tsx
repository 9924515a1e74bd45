import {Path} from 'react-native-svg';

import {createIcon} from './createIcon';

export const LongArrowIconSvg = createIcon(<Path d="M3 12h18M15 6l6 6-6 6" />);
