import {Path} from 'react-native-svg';

import {createIcon} from './createIcon';

export const WhatsAppBtnIcon = createIcon(
  <>
    <Path d="M3.5 20.5 4.8 16A8.5 8.5 0 1 1 8 19.200z" />
    <Path
      d="M9.2 7.800c-.9.5-1.2 1.500-.8 2.700a8 8 0 0 0 5.1 5.100c1.200.4 2.200.1 2.700-.8l.1-1.100-2-1.100-1 1a5.5 5.5 0 0 1-2.900-2.900l1-1-1.100-2z"
      fill="currentColor"
      stroke="none"
    />
  </>,
);
