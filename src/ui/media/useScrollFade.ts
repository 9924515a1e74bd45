import {Extrapolation, interpolate, type SharedValue, useAnimatedStyle} from 'react-native-reanimated';

/** Opacity that follows a scroll offset between two points, on the UI thread. */
export const useScrollFade = (
  scrollY: SharedValue<number> | undefined,
  end: number,
  from: number,
  to: number,
) =>
  useAnimatedStyle(() => ({
    opacity: scrollY ? interpolate(scrollY.value, [0, end], [from, to], Extrapolation.CLAMP) : from,
  }));
