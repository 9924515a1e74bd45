import {Circle, Ellipse, Path} from 'react-native-svg';

import {createPicture} from './createPicture';

/** A ghost that has been here before. */
export const GhostPicture = createPicture(200, 200, ({deep, glow, gold, light, pink}) => (
  <>
    <Circle cx={100} cy={100} r={96} fill={glow} />
    <Ellipse cx={100} cy={172} rx={44} ry={7} fill={deep} />
    <Path
      d="M100 34c30 0 50 22 50 52v66c0 7-8 10-13 5l-9-9-11 11a8 8 0 0 1-11 0l-6-6-6 6a8 8 0 0 1-11 0l-11-11-9 9c-5 5-13 2-13-5V86c0-30 20-52 50-52z"
      fill={light}
    />
    <Circle cx={83} cy={84} r={8} fill="#1B1455" />
    <Circle cx={117} cy={84} r={8} fill="#1B1455" />
    <Path d="M91 105c5 6 13 6 18 0" stroke="#1B1455" strokeWidth={5} />
    <Circle cx={69} cy={101} r={7} fill={pink} opacity={0.6} />
    <Circle cx={131} cy={101} r={7} fill={pink} opacity={0.6} />
    <Path
      d="M160 40c1.8 8 4.9 11 13 13-8.1 2-11.2 5-13 13-1.8-8-4.9-11-13-13 8.1-2 11.2-5 13-13z"
      fill={gold}
    />
  </>
));
