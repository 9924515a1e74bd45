import {type TextStyle} from 'react-native';

import {type EFont} from '#/core/constants/enumerations/EFont';

export const getFontStyle = (font: EFont): TextStyle => ({fontFamily: font});
