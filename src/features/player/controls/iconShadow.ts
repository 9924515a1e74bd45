import {type ViewStyle} from 'react-native';

/** Follows the icon's outline, where a box shadow shows the button's rectangle. */
export const iconShadow: ViewStyle = {filter: 'drop-shadow(0 1px 4px rgba(0, 0, 0, 0.6))'};
