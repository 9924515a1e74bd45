import {type ViewStyle} from 'react-native';

import {deviceFacts} from '#/platform/device/deviceFacts';

/** Filters need Android 12. */
const HAS_FILTERS = (deviceFacts.androidApiLevel ?? 31) >= 31;

/** Follows the icon's outline, where a box shadow shows the button's rectangle. */
export const iconShadow: ViewStyle = HAS_FILTERS
  ? {filter: 'drop-shadow(0 1px 4px rgba(0, 0, 0, 0.6))'}
  : {borderRadius: 999, backgroundColor: 'rgba(0, 0, 0, 0.18)'};
