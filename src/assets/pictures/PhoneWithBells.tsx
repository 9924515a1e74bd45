import {Circle, Path, Rect} from 'react-native-svg';

import {createPicture} from './createPicture';

/** A phone on which messages come in. */
export const PhoneWithBells = createPicture(200, 200, ({deep, glow, gold, light, pink, violet}) => (
  <>
    <Circle cx={100} cy={100} r={96} fill={glow} />
    <Rect x={58} y={26} width={84} height={150} rx={16} fill={deep} />
    <Rect x={64} y={32} width={72} height={138} rx={11} fill={violet} />
    <Rect x={40} y={62} width={104} height={32} rx={10} fill={light} />
    <Circle cx={57} cy={78} r={8} fill={pink} />
    <Path d="M72 73h56M72 84h36" stroke="#8F8BFF" strokeWidth={5} />
    <Rect x={58} y={104} width={104} height={32} rx={10} fill={light} opacity={0.75} />
    <Circle cx={75} cy={120} r={8} fill={gold} />
    <Path d="M90 115h56M90 126h36" stroke="#8F8BFF" strokeWidth={5} />
  </>
));
