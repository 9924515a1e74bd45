import {Path, Rect} from 'react-native-svg';

import {createIcon} from './createIcon';

export const TvIcon = createIcon(
  <>
    <Rect x={3} y={6.5} width={18} height={12} rx={2.5} />
    <Path d="M8.5 21.5h7M8.5 3l3.5 3.5L15.5 3" />
  </>,
);
