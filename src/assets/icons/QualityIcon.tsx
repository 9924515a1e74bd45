import {Path, Rect} from 'react-native-svg';

import {createIcon} from './createIcon';

export const QualityIcon = createIcon(
  <>
    <Rect x={3} y={5} width={18} height={14} rx={3} />
    <Path d="M7 9v6M10.5 9v6M7 12h3.5M14 9h1.2a2.3 2.3 0 0 1 2.3 2.3v1.4a2.3 2.3 0 0 1-2.3 2.3H14z" />
  </>,
);
