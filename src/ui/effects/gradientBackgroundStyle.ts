import {type ViewStyle} from 'react-native';

import {type BorderInsets, hasBorder} from './borderInsets';

/** Under a border a repeated tile would show. */
export const getGradientBackgroundStyle = (image: string, insets?: BorderInsets): ViewStyle => ({
  experimental_backgroundImage: image,
  ...(insets && hasBorder(insets) && {experimental_backgroundRepeat: 'no-repeat'}),
});
