import {Circle, Path} from 'react-native-svg';

import {createIcon} from './createIcon';

export const SettingsIcon = createIcon(
  <>
    <Circle cx={12} cy={12} r={3} />
    <Path d="M12 3.5v2.8M12 17.7v2.8M3.5 12h2.8M17.7 12h2.8M6 6l2 2M16 16l2 2M18 6l-2 2M8 16l-2 2" />
  </>,
);
