import {type TextStyle} from 'react-native';

import {EFont} from '#/core/constants/enumerations/EFont';

const WEIGHTS: Record<EFont, TextStyle['fontWeight']> = {
  [EFont.Caption5Regular]: '400',
  [EFont.AlbertSansMedium]: '500',
  [EFont.Caption5SemiBold]: '600',
  [EFont.Caption5Bold]: '700',
  [EFont.AlbertSansExtraBold]: '800',
};

/** Scripts that the font lacks come from the system's, in the same weight; faces are never thickened. */
export const getFontStyle = (font: EFont) =>
  ({
    fontFamily: `${font}, system-ui, sans-serif`,
    fontWeight: WEIGHTS[font],
    fontSynthesis: 'none',
  }) as TextStyle;
