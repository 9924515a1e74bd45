import {type ViewStyle} from 'react-native';

/** On Android a touch on a view without a background also reaches the gestures below it. */
export const touchTarget: ViewStyle = {backgroundColor: 'rgba(0, 0, 0, 0.01)'};
