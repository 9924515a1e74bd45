import {Circle, Path} from 'react-native-svg';

import {createIcon} from './createIcon';

export const AudioLanguageIcon = createIcon(
  <>
    <Circle cx={12} cy={12} r={9} />
    <Path d="M3 12h18M12 3c2.6 2.5 3.8 5.5 3.8 9s-1.2 6.5-3.8 9c-2.6-2.5-3.8-5.5-3.8-9s1.2-6.5 3.8-9z" />
  </>,
);
