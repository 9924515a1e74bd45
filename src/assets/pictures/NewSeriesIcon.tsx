import {Path} from 'react-native-svg';

import {createPicture} from './createPicture';

/** Marks a new series in its poster's corner. */
export const NewSeriesIcon = createPicture(40, 40, ({pink}) => (
  <>
    <Path d="M0 0h40v40H12A12 12 0 0 1 0 28z" fill={pink} />
    <Path
      d="M20 8c1.5 8 4 10.5 12 12-8 1.5-10.5 4-12 12-1.5-8-4-10.5-12-12 8-1.5 10.5-4 12-12z"
      fill="#FFFFFF"
    />
  </>
));
