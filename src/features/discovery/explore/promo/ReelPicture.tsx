import {Circle, Path} from 'react-native-svg';

import {createPicture} from '#/assets/pictures/createPicture';

const HOLES = [0, 1, 2, 3, 4].map(index => {
  const angle = (index * 2 * Math.PI) / 5 - Math.PI / 2;
  return {cx: 100 + 54 * Math.cos(angle), cy: 100 + 54 * Math.sin(angle)};
});

/** A film reel, to be turned. */
export const ReelPicture = createPicture(200, 200, ({deep, light, violet, pink}) => (
  <>
    <Circle cx={100} cy={100} r={98} fill={violet} />
    <Circle cx={100} cy={100} r={90} fill={deep} stroke="#6678FF" strokeWidth={2} />
    {HOLES.map(({cx, cy}, index) => (
      <Circle key={cx} cx={cx} cy={cy} r={25} fill={index ? violet : pink} stroke="#1B1455" strokeWidth={3} />
    ))}
    <Circle cx={100} cy={100} r={20} fill={light} />
    <Path d="m95 91 13 9-13 9z" fill="#1B1455" />
  </>
));
