import {Path} from 'react-native-svg';

import {createIcon} from './createIcon';

export const CarouselSaveActiveIcon = createIcon(<Path d="m5 12.5 4.5 4.5L19 7.5" />);
