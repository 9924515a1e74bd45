import {Ellipse} from 'react-native-svg';

import {createPicture} from './createPicture';

/** The light behind a ranked poster. */
export const TopChartGlowRefresh = createPicture(149, 191, ({glow}) => (
  <Ellipse cx={74.5} cy={95.5} rx={74.5} ry={95.5} fill={glow} />
));
