import {Rect} from 'react-native-svg';

import {createIcon} from './createIcon';

export const CheckEmptyDarkFill = createIcon(
  <Rect x={3} y={3} width={18} height={18} rx={5} fill="#1F2024" />,
);
