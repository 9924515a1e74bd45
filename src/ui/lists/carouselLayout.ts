import {I18nManager} from 'react-native';
import {Easing, Extrapolation, interpolate} from 'react-native-reanimated';

const settlesSoftly = Easing.bezier(0.25, 1, 0.5, 1);

/** How a carousel moves by itself, and how it ends a swipe. */
export const carouselScrollTiming = (duration = 500) => ({duration, easing: settlesSoftly});
export const carouselSwipeTiming = (duration = 500) => carouselScrollTiming(duration + 100);

/** A looping carousel's progress as a place among its items: in [0, count). */
export function wrapCarouselProgress(progress: number, count: number) {
  'worklet';
  return count > 0 ? ((progress % count) + count) % count : 0;
}

/** An item's place beside `position`, to the right above 0; in a ring the shorter way counts. */
export function getItemPlace(index: number, position: number, ringSize: number) {
  'worklet';
  if (ringSize === 0) return index - position;
  const half = ringSize / 2;
  return wrapCarouselProgress(index - position + half, ringSize) - half;
}

/** The item in the middle, or the one that is about to be. */
export function getNearestItem(progress: number, count: number) {
  'worklet';
  return Math.round(wrapCarouselProgress(progress, count)) % Math.max(1, count);
}

/** No finger or timing moves it: a press means the item, not the end of a swipe. */
export const isAtRest = (progress: number) => Math.abs(progress - Math.round(progress)) < 0.02;

type ParallaxTuning = {
  parallaxScrollingOffset?: number;
  parallaxScrollingScale?: number;
  parallaxAdjacentItemScale?: number;
};

/** Items that overlap by `offset` and grow towards the middle. */
export function parallaxLayout(
  {size, vertical}: {size: number; vertical: boolean},
  {
    parallaxScrollingOffset: offset = 100,
    parallaxScrollingScale: scale = 0.8,
    parallaxAdjacentItemScale: adjacentScale = scale ** 2,
  }: ParallaxTuning = {},
) {
  const direction = !vertical && I18nManager.getConstants().isRTL ? -1 : 1;
  return (relativeProgress: number) => {
    'worklet';
    const along = (values: number[], type?: Extrapolation) =>
      interpolate(relativeProgress, [-1, 0, 1], values, type);
    const shift = direction * along([offset - size, 0, size - offset]);
    return {
      transform: [
        vertical ? {translateY: shift} : {translateX: shift},
        {scale: along([adjacentScale, scale, adjacentScale], Extrapolation.CLAMP)},
      ],
      zIndex: Math.round(along([0, size, 0], Extrapolation.CLAMP)),
    };
  };
}
