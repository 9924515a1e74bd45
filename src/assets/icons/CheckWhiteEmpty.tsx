import {Rect} from 'react-native-svg';

import {createIcon} from './createIcon';

export const CheckWhiteEmpty = createIcon(<Rect x={3} y={3} width={18} height={18} rx={5} />);
