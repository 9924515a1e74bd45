import {type ReactNode, type RefObject, useEffect, useRef} from 'react';
import {
  type CarouselPanGesture,
  type CarouselProps,
  type CarouselRef,
  Carousel as PackageCarousel,
} from 'react-native-reanimated-carousel';
import {type SharedValue, useAnimatedReaction, useSharedValue, withTiming} from 'react-native-reanimated';
import {scheduleOnRN} from 'react-native-worklets';

import {clock} from '#/platform/clock/clock';

import {carouselSwipeTiming, getNearestItem, isAtRest} from './carouselLayout';
import {SideSwipeArea} from './SideSwipeArea';

const SWIPE_STARTS_AT = 10;
/** In points a second: below it a swipe ends where it is, not where it was going. */
const SLOW = 150;
const SLOW_END = carouselSwipeTiming(200);

type PackageProps<Item> = Pick<
  CarouselProps<Item>,
  | 'renderItem'
  | 'keyExtractor'
  | 'defaultIndex'
  | 'itemSize'
  | 'renderWindowSize'
  | 'animation'
  | 'onSnapToItem'
>;

type Props<Item> = PackageProps<Item> & {
  ref?: RefObject<CarouselRef | null>;
  data: readonly Item[];
  itemAnimation?: CarouselProps<Item>['itemAnimation'];
  /** After the last item comes the first. */
  loop?: boolean;
  style: {width: number; height: number};
  /** Follows the carousel, in items; in a ring it goes on beyond their number. */
  progress?: SharedValue<number>;
  /** Told when another item is the nearest to the middle, before it has come to rest there. */
  onIndexChange?: (index: number) => void;
  /** In milliseconds. Without it the carousel moves only when it is moved. */
  turnsEvery?: number;
  /** Lies over the items. */
  children?: ReactNode;
};

/** Items that are swiped sideways, one at a time. Vertical swipes go to the list around it. */
export function Carousel<Item>({
  ref,
  data,
  loop = false,
  style,
  progress,
  onIndexChange,
  turnsEvery,
  children,
  ...props
}: Props<Item>) {
  const ownRef = useRef<CarouselRef>(null);
  const carousel = ref ?? ownRef;
  const ownProgress = useSharedValue(0);
  const position = progress ?? ownProgress;
  const offset = useSharedValue(0);
  const count = data.length;
  const step = props.itemSize ?? style.width;

  useAnimatedReaction(
    () => getNearestItem(position.value, count),
    (index, previous) => {
      if (onIndexChange && previous !== null && index !== previous) scheduleOnRN(onIndexChange, index);
    },
  );

  const interval = count > 1 ? turnsEvery : undefined;
  useEffect(() => {
    if (!interval) return;
    return clock.every(interval, () => {
      // Not from under a finger.
      if (isAtRest(position.get())) carousel.current?.next();
    });
  }, [carousel, interval, position]);

  function configureSwipe(gesture: CarouselPanGesture) {
    gesture.config.touchAction = 'pan-y';
    gesture.activeOffsetX([-SWIPE_STARTS_AT, SWIPE_STARTS_AT]).onEnd(({translationX, velocityX}) => {
      'worklet';
      if (Math.abs(translationX) < step / 2 || Math.abs(velocityX) > SLOW) return;
      offset.value = withTiming(Math.round(offset.value / step) * step, SLOW_END);
    });
  }
  return (
    <SideSwipeArea>
      <PackageCarousel
        {...props}
        ref={carousel}
        data={data as Item[]}
        loop={loop && count > 1}
        scrollEnabled={count > 1}
        overscrollEnabled={false}
        progress={position}
        scrollOffsetValue={offset}
        style={style}
        onConfigurePanGesture={configureSwipe}
      />
      {children}
    </SideSwipeArea>
  );
}
