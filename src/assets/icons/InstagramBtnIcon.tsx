import {Circle, Rect} from 'react-native-svg';

import {createIcon} from './createIcon';

export const InstagramBtnIcon = createIcon(
  <>
    <Rect x={3} y={3} width={18} height={18} rx={5} />
    <Circle cx={12} cy={12} r={4.2} />
    <Circle cx={17} cy={7} r={0.6} fill="currentColor" />
  </>,
);
