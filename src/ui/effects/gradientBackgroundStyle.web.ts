/*
 * Puts the gradient into the browser's standard background properties, and turns its repetition
 * off only when some border has a width.
 */
import {type ViewStyle} from 'react-native';

import {type BorderInsets, hasBorder} from './borderInsets';

export const getGradientBackgroundStyle = (image: string, insets?: BorderInsets) =>
  ({
    backgroundImage: image,
    ...(insets && hasBorder(insets) && {backgroundRepeat: 'no-repeat'}),
  }) as ViewStyle;
