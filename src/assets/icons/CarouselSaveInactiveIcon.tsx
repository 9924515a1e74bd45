import {Path} from 'react-native-svg';

import {createIcon} from './createIcon';

export const CarouselSaveInactiveIcon = createIcon(<Path d="M12 5v14M5 12h14" />);
