import {Path} from 'react-native-svg';

import {createPicture} from './createPicture';

/** Marks a gold exclusive series in its poster's corner. */
export const GoldExclusiveIcon = createPicture(40, 40, ({gold}) => (
  <>
    <Path d="M0 0h40v40H12A12 12 0 0 1 0 28z" fill={gold} />
    <Path d="M13 13.5l4.5 4 4.5-7 4.5 7 4.5-4-2 12H15z" fill="#1B1455" />
  </>
));
