import {Path} from 'react-native-svg';

import {createIcon} from './createIcon';

export const DownloadEpisodesIcon = createIcon(
  <Path d="M12 4v11M7.5 10.8 12 15.2l4.5-4.4M4.5 16.5V18a2 2 0 0 0 2 2h11a2 2 0 0 0 2-2v-1.5" />,
);
