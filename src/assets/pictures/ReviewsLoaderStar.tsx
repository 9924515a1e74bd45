import {Path} from 'react-native-svg';

import {createPicture} from './createPicture';

/** One of the stars above the reviews. */
export const ReviewsLoaderStar = createPicture(48, 48, ({gold}) => (
  <>
    <Path d="m24 5 5.7 11.8 13 1.8-9.5 9 2.4 12.9L24 34.2 12.4 40.5l2.4-12.9-9.5-9 13-1.8z" fill={gold} />
  </>
));
