import {Path} from 'react-native-svg';

import {createIcon} from './createIcon';

export const DownloadCloudIcon = createIcon(
  <Path d="M8 17.5H6.8a4.3 4.3 0 0 1-.6-8.6 6 6 0 0 1 11.5 1.3 3.7 3.7 0 0 1-.2 7.3H16M12 12v8M9 17.3l3 2.9 3-2.9" />,
);
