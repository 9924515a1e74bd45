import {Circle, Path, Rect} from 'react-native-svg';

import {createPicture} from './createPicture';

/** A warning sign, for what only adults may watch. */
export const AdultNoticePicture = createPicture(160, 120, ({deep, glow, gold}) => (
  <>
    <Circle cx={80} cy={62} r={58} fill={glow} />
    <Path d="M70.5 20.5a11 11 0 0 1 19 0l37 64a11 11 0 0 1-9.5 16.5H43a11 11 0 0 1-9.5-16.5z" fill={gold} />
    <Rect x={75.5} y={41} width={9} height={32} rx={4.5} fill={deep} />
    <Circle cx={80} cy={85} r={5} fill={deep} />
  </>
));
