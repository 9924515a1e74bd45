import {Path} from 'react-native-svg';

import {createIcon} from './createIcon';

/** Half a star of a rating, in the colours of the ratings. */
export const StarHalfIcon = createIcon(
  <>
    <Path
      d="m12 3.6 2.6 5.3 5.8.85-4.2 4.1 1 5.8L12 16.9l-5.2 2.75 1-5.8-4.2-4.1 5.8-.85z"
      fill="#4D4E57"
      stroke="none"
    />
    <Path d="M12 3.6 9.4 8.9l-5.8.85 4.2 4.1-1 5.8L12 16.9z" fill="#FFC636" stroke="none" />
  </>,
);
