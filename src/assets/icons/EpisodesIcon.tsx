import {Path, Rect} from 'react-native-svg';

import {createIcon} from './createIcon';

export const EpisodesIcon = createIcon(
  <>
    <Rect x={3.5} y={8.5} width={17} height={12} rx={2.5} />
    <Path d="M6 5.5h12M8.5 2.8h7M10.3 12v5l4-2.5z" />
  </>,
);
