import {Path, Rect} from 'react-native-svg';

import {createIcon} from './createIcon';

export const MailIcon = createIcon(
  <>
    <Rect x={3} y={5} width={18} height={14} rx={2.5} />
    <Path d="m3.8 7 8.2 6 8.2-6" />
  </>,
);
