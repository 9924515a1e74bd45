import {type ReactElement, useRef, useState} from 'react';
import {type GestureResponderEvent} from 'react-native';
import {type SharedValue} from 'react-native-reanimated';

import {type SeriesCard} from '#/features/catalogue/cards/SeriesCard';
import {FocusableView} from '#/ui/focus/FocusableView';
import {Carousel, type CarouselRef} from '#/ui/lists/Carousel';
import {VisibilitySensor} from '#/ui/lists/VisibilitySensor';
import {useLoopsRun} from '#/ui/motion/useLoopsRun';

import {slideLayout, type SlideLook} from './slideLayout';
import {useIsWatched} from './useIsWatched';
import {useSlideMotion} from './useSlideMotion';

/** In points. */
const STILL = 10;

type Props = {
  series: readonly SeriesCard[];
  activeIndex: number;
  onIndexChange: (index: number) => void;
  progress: SharedValue<number>;
  width: number;
  height: number;
  look: SlideLook;
  /** `press` opens the slide in the middle, and brings any other one there. */
  renderSlide: (slide: {
    series: SeriesCard;
    index: number;
    press: (event: GestureResponderEvent) => void;
  }) => ReactElement;
  openActive: () => void;
  onVisibilityChange?: (isVisible: boolean) => void;
};

/** The channel's series as slides in a ring, which turns while somebody watches. */
export function SlideCarousel({
  series,
  activeIndex,
  onIndexChange,
  progress,
  width,
  height,
  look,
  renderSlide,
  openActive,
  onVisibilityChange,
}: Props) {
  const carousel = useRef<CarouselRef>(null);
  // The next slide follows the finger to the middle.
  const step = look.shifts[1]!;
  const [isVisible, setIsVisible] = useState(false);
  const canTurn = useLoopsRun();
  const isWatched = useIsWatched();
  const isTurning = series.length > 1 && canTurn && isWatched && isVisible;
  const {animation, markUserMove} = useSlideMotion({carousel, progress, isTurning});

  const [touch] = useState(() => ({x: 0}));
  function press(index: number, {nativeEvent}: GestureResponderEvent) {
    // A mouse presses what it lets go of, even after a swipe.
    if (Math.abs(nativeEvent.pageX - touch.x) > STILL) return;
    if (index === activeIndex) return openActive();
    markUserMove();
    carousel.current?.scrollTo({index, animated: true});
  }
  return (
    <VisibilitySensor
      onChange={isNowVisible => {
        setIsVisible(isNowVisible);
        onVisibilityChange?.(isNowVisible);
      }}
    >
      <FocusableView
        accessibilityLabel={series[activeIndex]?.name}
        style={{width, height}}
        onStartShouldSetResponderCapture={({nativeEvent}) => {
          touch.x = nativeEvent.pageX;
          markUserMove();
          return false;
        }}
        onArrowKey={direction => {
          markUserMove();
          carousel.current?.[direction]();
        }}
        onActivate={openActive}
      >
        <Carousel
          ref={carousel}
          data={series}
          keyExtractor={({videoId}) => videoId}
          loop
          // Those in view, and the next one on each side.
          renderWindowSize={Math.ceil(width / step) + 1}
          itemSize={step}
          progress={progress}
          animation={animation}
          itemAnimation={slideLayout({width, step, count: series.length, ...look})}
          style={{width, height}}
          onIndexChange={onIndexChange}
          renderItem={({item, index}) =>
            renderSlide({series: item, index, press: event => press(index, event)})
          }
        />
      </FocusableView>
    </VisibilitySensor>
  );
}
