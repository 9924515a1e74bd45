import {Circle, Path} from 'react-native-svg';

import {createIcon} from './createIcon';

export const QuestionCircleIcon = createIcon(
  <>
    <Circle cx={12} cy={12} r={8.75} />
    <Path d="M9.6 9.7a2.4 2.4 0 1 1 3.6 2.1c-.8.45-1.2.95-1.2 1.7M12 16.3v.05" />
  </>,
);
