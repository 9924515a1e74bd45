import {type CarouselPanGesture} from 'react-native-reanimated-carousel';
import {useSharedValue, withTiming} from 'react-native-reanimated';

import {carouselSwipeTiming} from '#/ui/lists/carouselLayout';

const STARTS_AT = 10;
/** In points a second: below it a swipe ends where it is, not where it was going. */
const SLOW = 150;
const END = carouselSwipeTiming(200);

/** For a carousel whose pages are `step` wide: vertical swipes pass, and a slow one stays on the page that it reached. */
export function usePageSwipe(step: number) {
  const offset = useSharedValue(0);
  return {
    scrollOffsetValue: offset,
    onConfigurePanGesture(gesture: CarouselPanGesture) {
      gesture.activeOffsetX([-STARTS_AT, STARTS_AT]).onEnd(({translationX, velocityX}) => {
        'worklet';
        if (Math.abs(translationX) < step / 2 || Math.abs(velocityX) > SLOW) return;
        offset.value = withTiming(Math.round(offset.value / step) * step, END);
      });
    },
  };
}
