import {Path} from 'react-native-svg';

import {createIcon} from './createIcon';

export const RetryIcon = createIcon(<Path d="M19.5 12a7.5 7.5 0 1 1-2.4-5.5L19.5 9M19.5 4.5V9H15" />);
