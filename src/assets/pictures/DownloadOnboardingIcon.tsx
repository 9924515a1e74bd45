import {Circle, Path, Rect} from 'react-native-svg';

import {createPicture} from './createPicture';

/** Episodes that come along on the way. */
export const DownloadOnboardingIcon = createPicture(200, 200, ({deep, glow, gold, light, violet}) => (
  <>
    <Circle cx={100} cy={100} r={96} fill={glow} />
    <Rect x={44} y={42} width={62} height={88} rx={10} fill={deep} transform="rotate(-12 75 86)" />
    <Rect x={94} y={42} width={62} height={88} rx={10} fill={violet} transform="rotate(12 125 86)" />
    <Rect x={66} y={34} width={68} height={98} rx={11} fill={light} />
    <Path d="M90 70v26a3 3 0 0 0 5 2l20-13a3 3 0 0 0 0-5L95 68a3 3 0 0 0-5 2z" fill={violet} />
    <Circle cx={100} cy={144} r={27} fill={gold} />
    <Path d="M100 131v24M90 146l10 10 10-10" stroke="#1B1455" strokeWidth={6} />
  </>
));
