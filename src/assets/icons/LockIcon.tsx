import {Path, Rect} from 'react-native-svg';

import {createIcon} from './createIcon';

export const LockIcon = createIcon(
  <>
    <Rect x={5} y={10.5} width={14} height={9.5} rx={2.5} />
    <Path d="M8 10.5V8a4 4 0 0 1 8 0v2.5M12 14.2v2" />
  </>,
);
