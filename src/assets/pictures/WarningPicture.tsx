import {Circle, Path} from 'react-native-svg';

import {createPicture} from './createPicture';

/** What comes next can't be undone. */
export const WarningPicture = createPicture(200, 200, ({deep, glow, gold}) => (
  <>
    <Circle cx={100} cy={100} r={96} fill={glow} />
    <Path d="M86 46a16 16 0 0 1 28 0l52 92a16 16 0 0 1-14 24H48a16 16 0 0 1-14-24z" fill={deep} />
    <Path d="M88 52a14 14 0 0 1 24 0l48 86a14 14 0 0 1-12 21H52a14 14 0 0 1-12-21z" fill={gold} />
    <Path d="M100 82v34" stroke="#1B1455" strokeWidth={11} />
    <Circle cx={100} cy={137} r={7} fill="#1B1455" />
  </>
));
