import {Path} from 'react-native-svg';

import {createIcon} from './createIcon';

export const CrossIcon = createIcon(<Path d="m6 6 12 12M18 6 6 18" />);
