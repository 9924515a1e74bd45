import {Path} from 'react-native-svg';

import {createPicture} from './createPicture';

/** Marks an exclusive series in its poster's corner. */
export const ExclusiveIcon = createPicture(40, 40, ({violet}) => (
  <>
    <Path d="M0 0h40v40H12A12 12 0 0 1 0 28z" fill={violet} />
    <Path d="M13 13.5l4.5 4 4.5-7 4.5 7 4.5-4-2 12H15z" fill="#FFFFFF" />
  </>
));
