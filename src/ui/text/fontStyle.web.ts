import {type TextStyle} from 'react-native';

import {type EFont} from '#/core/constants/enumerations/EFont';

import {FONT_WEIGHTS} from './fontWeights';

const SYSTEM_FONT = 'system-ui, sans-serif';

/** Scripts that the font lacks come from the system's, in the same weight, thickened where it has none. */
export const getFontStyle = (font: EFont, isSystemFont = false) =>
  ({
    fontFamily: isSystemFont ? SYSTEM_FONT : `${font}, ${SYSTEM_FONT}`,
    fontWeight: FONT_WEIGHTS[font],
    fontSynthesis: 'weight',
  }) as TextStyle;
