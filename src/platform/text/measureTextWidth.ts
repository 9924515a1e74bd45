import {type TextStyle} from 'react-native';

/** Here only a drawn text tells its width. */
export const measureTextWidth = (_text: string, _style: TextStyle): number | undefined => undefined;
