import {type TextStyle} from 'react-native';

import type {TextShadow} from './textShadow';

export const getTextShadow = ({color, radius, x = 0, y = 0}: TextShadow) =>
  ({textShadow: `${x}px ${y}px ${radius}px ${color}`}) as TextStyle;
