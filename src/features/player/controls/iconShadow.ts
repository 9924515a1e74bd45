import {type ViewStyle} from 'react-native';

import {deviceFacts} from '#/platform/device/deviceFacts';

/** Filters need Android 12. */
const HAS_FILTERS = (deviceFacts.androidApiLevel ?? 31) >= 31;

/** As dark as that of the labels. It follows the icon's outline, where a box shadow shows the button's rectangle. */
export const iconShadow: ViewStyle = HAS_FILTERS
  ? {filter: 'drop-shadow(0 1px 3px rgba(0, 0, 0, 0.9))'}
  : {borderRadius: 999, backgroundColor: 'rgba(0, 0, 0, 0.18)'};
