import {type TextStyle} from 'react-native';

import {type TextLine} from './Text';

export type TextMeasurement = {width: number; height: number; lines: TextLine[]};

/**
 * The size of a text before it is drawn. undefined where the target measures only what it draws:
 * draw the text out of sight and listen to its `onTextLayout` there.
 */
export const measureText = (
  _text: string,
  _style: TextStyle,
  _maxWidth?: number,
): TextMeasurement | undefined => undefined;
