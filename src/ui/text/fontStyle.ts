import {type TextStyle} from 'react-native';

import {type EFont} from '#/core/constants/enumerations/EFont';

import {FONT_WEIGHTS} from './fontWeights';

export const getFontStyle = (font: EFont, isSystemFont = false): TextStyle =>
  isSystemFont ? {fontWeight: FONT_WEIGHTS[font]} : {fontFamily: font};
