import {Path} from 'react-native-svg';

import {createPicture} from './createPicture';

/** Marks a series that can be seen before its premiere. */
export const EarlyAccessIcon = createPicture(40, 40, ({gold}) => (
  <>
    <Path d="M0 0h40v40H12A12 12 0 0 1 0 28z" fill={gold} />
    <Path d="M24 8 13.5 22H20l-2 10L28.5 17.5H22z" fill="#1B1455" />
  </>
));
