import {type TextStyle} from 'react-native';

import {EFont} from '#/core/constants/enumerations/EFont';

export const FONT_WEIGHTS: Record<EFont, TextStyle['fontWeight']> = {
  [EFont.Caption5Regular]: '400',
  [EFont.AlbertSansMedium]: '500',
  [EFont.Caption5SemiBold]: '600',
  [EFont.Caption5Bold]: '700',
  [EFont.AlbertSansExtraBold]: '800',
};
