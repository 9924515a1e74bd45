import {Path, Rect} from 'react-native-svg';

import {createIcon} from './createIcon';

export const SubtitlesIcon = createIcon(
  <>
    <Rect x={3} y={5} width={18} height={14} rx={3} />
    <Path d="M7 11.5h3.5M13.5 11.5H17M7 15h6.5M16.5 15h.5" />
  </>,
);
