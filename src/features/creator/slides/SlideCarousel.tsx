import {type ReactElement, useRef, useState} from 'react';
import {type SharedValue} from 'react-native-reanimated';

import {type SeriesCard} from '#/features/catalogue/cards/SeriesCard';
import {type CarouselRef} from '#/ui/lists/Carousel';
import {FocusableCarousel} from '#/ui/lists/FocusableCarousel';
import {VisibilitySensor} from '#/ui/lists/VisibilitySensor';
import {useLoopsRun} from '#/ui/motion/useLoopsRun';

import {slideLayout, type SlideLook} from './slideLayout';
import {useIsWatched} from './useIsWatched';
import {useSlideMotion} from './useSlideMotion';

type Props = {
  series: readonly SeriesCard[];
  activeIndex: number;
  onIndexChange: (index: number) => void;
  progress: SharedValue<number>;
  width: number;
  height: number;
  look: SlideLook;
  /** `press` opens the slide in the middle, and brings any other one there. */
  renderSlide: (slide: {series: SeriesCard; index: number; press: () => void}) => ReactElement;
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
  return (
    <VisibilitySensor
      onChange={isNowVisible => {
        setIsVisible(isNowVisible);
        onVisibilityChange?.(isNowVisible);
      }}
    >
      <FocusableCarousel
        ref={carousel}
        data={series}
        activeIndex={activeIndex}
        accessibilityLabel={series[activeIndex]?.name}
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
        onChoose={openActive}
        onViewerMove={markUserMove}
        renderItem={({item, index, press}) => renderSlide({series: item, index, press})}
      />
    </VisibilitySensor>
  );
}
