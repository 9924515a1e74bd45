/*
 * Draws a round glow, twelve faint wedges turned about its centre and three small stars over them.
 */
import {Circle, Path} from 'react-native-svg';

import {createPicture} from './createPicture';

/**
 * Angles from 0 to 330 in steps of 30, which close the circle. The wedge points straight up from
 * 100,100 and is turned around that point.
 */
const RAYS = Array.from({length: 12}, (_, index) => index * 30);

/** Light that spreads behind good news. */
export const OpenMailImageBG = createPicture(200, 200, ({glow, gold, pink}) => (
  <>
    <Circle cx={100} cy={100} r={100} fill={glow} />
    {RAYS.map(angle => (
      <Path
        key={angle}
        d="M100 100 90 8h20z"
        fill={glow}
        opacity={0.5}
        transform={`rotate(${angle} 100 100)`}
      />
    ))}
    <Path d="M26 74c1 5 3 7 8 8-5 1-7 3-8 8-1-5-3-7-8-8 5-1 7-3 8-8z" fill={gold} />
    <Path
      d="M172 58c1.3 6 3.7 8.6 10 10-6.3 1.4-8.7 4-10 10-1.3-6-3.7-8.6-10-10 6.3-1.4 8.7-4 10-10z"
      fill={pink}
    />
    <Path d="M160 142c1 5 3 7 8 8-5 1-7 3-8 8-1-5-3-7-8-8 5-1 7-3 8-8z" fill={gold} />
  </>
));
