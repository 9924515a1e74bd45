import {type ViewStyle} from 'react-native';

/** For a box whose size doesn't depend on what is in it: tells a browser that changes there move nothing outside. */
export const ownLayout = {contain: 'layout size'} as ViewStyle;
