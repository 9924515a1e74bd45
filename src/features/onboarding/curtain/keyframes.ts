import {type ViewStyle} from 'react-native';

/** Keyframes from moments: `[milliseconds, value]`, in their order. */
export const atMoments = (duration: number, moments: readonly [number, ViewStyle][]) => ({
  animationName: Object.fromEntries(moments.map(([at, value]) => [`${(at / duration) * 100}%`, value])),
  animationDuration: duration,
  animationTimingFunction: 'linear' as const,
  animationFillMode: 'both' as const,
});
