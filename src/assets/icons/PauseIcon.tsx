import {Rect} from 'react-native-svg';

import {createIcon} from './createIcon';

export const PauseIcon = createIcon(
  <>
    <Rect x={6.5} y={5} width={3.6} height={14} rx={1} fill="currentColor" />
    <Rect x={13.9} y={5} width={3.6} height={14} rx={1} fill="currentColor" />
  </>,
);
