import {
  type ReactNode,
  type Ref,
  useDeferredValue,
  useEffect,
  useEffectEvent,
  useImperativeHandle,
  useLayoutEffect,
  useState,
} from 'react';
import {StyleSheet, type ViewStyle} from 'react-native';
import {Gesture, GestureDetector} from 'react-native-gesture-handler';
import Animated, {
  cancelAnimation,
  type EasingFunction,
  type EasingFunctionFactory,
  type SharedValue,
  useAnimatedReaction,
  useAnimatedStyle,
  useDerivedValue,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated';
import {scheduleOnRN} from 'react-native-worklets';

import {clock} from '#/platform/clock/clock';

import {
  carouselScrollTiming,
  carouselSwipeTiming,
  getItemPlace,
  getNearestItem,
  isAtRest,
} from './carouselLayout';
import {SideSwipeArea} from './SideSwipeArea';

const SWIPE_STARTS_AT = 10;
/** In points a second: below it a swipe ends where it is, not where it was going. */
const SLOW = 150;
const SLOW_END = carouselSwipeTiming(200);

export type CarouselRef = {
  next: () => void;
  prev: () => void;
  scrollTo: (to: {index: number; animated: boolean}) => void;
};

export type CarouselSlide<Item> = {
  item: Item;
  index: number;
  /** The item's place beside the middle, to the right above 0. */
  relativeProgress: SharedValue<number>;
};

export type CarouselProps<Item> = {
  ref?: Ref<CarouselRef>;
  data: readonly Item[];
  keyExtractor: (item: Item, index: number) => string;
  renderItem: (slide: CarouselSlide<Item>) => ReactNode;
  /** How an item looks at its place. Without it they stand side by side. */
  itemAnimation?: (place: number) => ViewStyle;
  defaultIndex?: number;
  /** From one item to the next; as wide as the carousel if nothing else is said. */
  itemSize?: number;
  /** How many are drawn at most, about the one in the middle. */
  renderWindowSize?: number;
  /** After the last item comes the first. */
  loop?: boolean;
  /** Items beside the middle one are in view too, and can be pressed. */
  showsNeighbours?: boolean;
  style: {width: number; height: number};
  /** How it moves by itself, and ends a swipe. */
  animation?: {duration: number; easing: EasingFunction | EasingFunctionFactory};
  /** Follows the carousel, in items; in a ring it goes on beyond their number. */
  progress?: SharedValue<number>;
  /** Told when another item is the nearest to the middle, before it has come to rest there. */
  onIndexChange?: (index: number) => void;
  /** Told when an item has come to rest in the middle. */
  onSnapToItem?: (index: number) => void;
  /** In milliseconds. Without it the carousel moves only when it is moved. */
  turnsEvery?: number;
  /** Lies over the items. */
  children?: ReactNode;
};

/** Items that are swiped sideways, one at a time. Vertical swipes go to the list around it. */
export function Carousel<Item>({
  ref,
  data,
  keyExtractor,
  renderItem,
  itemAnimation,
  defaultIndex = 0,
  style,
  itemSize: givenSize,
  renderWindowSize = Infinity,
  loop = false,
  showsNeighbours = false,
  animation = carouselScrollTiming(),
  progress,
  onIndexChange,
  onSnapToItem,
  turnsEvery,
  children,
}: CarouselProps<Item>) {
  const itemSize = givenSize ?? style.width;
  const count = data.length;
  const isRing = loop && count > 1;
  const ringSize = isRing ? count : 0;
  const ownProgress = useSharedValue(defaultIndex);
  const position = progress ?? ownProgress;
  /** Where it stands, or is going. */
  const target = useSharedValue(defaultIndex);
  const swipeStart = useSharedValue(0);
  const [middle, setMiddle] = useState(defaultIndex);
  // The item in the middle first: its neighbours are built while the viewer sees it.
  const reach = useDeferredValue(renderWindowSize / 2, 0);

  function follow(index: number) {
    setMiddle(index);
    onIndexChange?.(index);
  }
  useAnimatedReaction(
    () => getNearestItem(position.get(), count),
    (index, previous) => {
      if (previous !== null && index !== previous) scheduleOnRN(follow, index);
    },
  );

  const within = (place: number) => {
    'worklet';
    return isRing ? place : Math.max(0, Math.min(place, count - 1));
  };
  const moveTo = (place: number, timing = animation) => {
    'worklet';
    target.set(within(place));
    position.set(
      withTiming(target.get(), timing, hasArrived => {
        if (hasArrived && onSnapToItem) scheduleOnRN(onSnapToItem, getNearestItem(place, count));
      }),
    );
  };
  const jumpTo = (place: number) => {
    target.set(within(place));
    position.set(target.get());
  };
  // A position from outside still stands where another carousel has left it, and a list may have become shorter.
  const findPlace = useEffectEvent(() => jumpTo(target.get()));
  useLayoutEffect(() => findPlace(), [count]);
  const next = () => moveTo(target.get() + 1);
  useImperativeHandle(ref, () => ({
    next,
    prev: () => moveTo(target.get() - 1),
    scrollTo({index, animated}) {
      const place = target.get() + getItemPlace(index, target.get(), ringSize);
      if (animated) moveTo(place);
      else jumpTo(place);
    },
  }));

  const turn = useEffectEvent(() => {
    // Not from under a finger.
    if (isAtRest(position.get())) next();
  });
  const interval = count > 1 ? turnsEvery : undefined;
  // Another item rests as long, whoever brought it.
  useEffect(() => (interval ? clock.every(interval, () => turn()) : undefined), [interval, middle]);

  const swipe = Gesture.Pan()
    .enabled(count > 1)
    .activeOffsetX([-SWIPE_STARTS_AT, SWIPE_STARTS_AT])
    .onStart(() => {
      cancelAnimation(position);
      swipeStart.set(position.get());
    })
    .onUpdate(({translationX}) => {
      position.set(within(swipeStart.get() - translationX / itemSize));
    })
    .onEnd(({velocityX}) => {
      if (Math.abs(velocityX) < SLOW) moveTo(Math.round(position.get()), SLOW_END);
      else moveTo(velocityX < 0 ? Math.ceil(position.get()) : Math.floor(position.get()));
    });

  return (
    <SideSwipeArea>
      <GestureDetector gesture={swipe} touchAction="pan-y">
        <Animated.View style={[styles.frame, style]}>
          {data.map(
            (item, index) =>
              Math.abs(getItemPlace(index, middle, ringSize)) <= reach && (
                <Slide
                  key={keyExtractor(item, index)}
                  index={index}
                  ringSize={ringSize}
                  position={position}
                  animation={itemAnimation ?? sideBySide(itemSize)}
                  size={{width: itemSize, height: style.height}}
                  isHidden={index !== middle && !showsNeighbours}
                  draw={relativeProgress => renderItem({item, index, relativeProgress})}
                />
              ),
          )}
        </Animated.View>
      </GestureDetector>
      {children}
    </SideSwipeArea>
  );
}

type SlideProps = {
  index: number;
  ringSize: number;
  position: SharedValue<number>;
  animation: (place: number) => ViewStyle;
  size: {width: number; height: number};
  /** From screen readers: they meet one item after the other. */
  isHidden: boolean;
  draw: (place: SharedValue<number>) => ReactNode;
};

function Slide({index, ringSize, position, animation, size, isHidden, draw}: SlideProps) {
  const place = useDerivedValue(() => getItemPlace(index, position.get(), ringSize));
  const animatedStyle = useAnimatedStyle(() => animation(place.get()));
  return (
    <Animated.View
      aria-hidden={isHidden}
      // Wider than what it holds, it lies over its neighbours. A browser ignores this in an animated style.
      pointerEvents="box-none"
      style={[styles.slide, size, animatedStyle]}
    >
      {draw(place)}
    </Animated.View>
  );
}

const sideBySide = (step: number) => (place: number) => {
  'worklet';
  return {transform: [{translateX: place * step}]};
};

const styles = StyleSheet.create({
  frame: {overflow: 'hidden'},
  slide: {position: 'absolute', top: 0, left: 0},
});
