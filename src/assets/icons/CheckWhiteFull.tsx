import {Path, Rect} from 'react-native-svg';

import {createIcon} from './createIcon';

export const CheckWhiteFull = createIcon(
  <>
    <Rect x={3} y={3} width={18} height={18} rx={5} fill="currentColor" />
    <Path d="m7.5 12.3 3.2 3.2 6-6.5" stroke="#040405" strokeWidth={2.2} />
  </>,
);
