import {cubicBezier} from 'react-native-reanimated';

// Both halves of the standard in-out curve, for keyframes that name its middle.
export const easeIn = cubicBezier(0.42, 0, 1, 1);
export const easeOut = cubicBezier(0, 0, 0.58, 1);
export const easeInOutQuad = cubicBezier(0.455, 0.03, 0.515, 0.955);
