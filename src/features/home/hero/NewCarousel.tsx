import {useRef, useState} from 'react';
import {StyleSheet, View} from 'react-native';
import {
  type SharedValue,
  useAnimatedReaction,
  useDerivedValue,
  useSharedValue,
} from 'react-native-reanimated';

import {useAppSelector} from '#/core/store/hooks';
import {type SeriesCard} from '#/features/catalogue/cards/SeriesCard';
import {useSeriesCards} from '#/features/catalogue/cards/useSeriesCards';
import {selectorIsOrganic} from '#/state/profile/userSelectors';
import {buildBookTestID} from '#/ui/format/testIds';
import {Carousel, type CarouselRef} from '#/ui/lists/Carousel';
import {
  carouselScrollTiming,
  getNearestItem,
  isAtRest,
  parallaxLayout,
  wrapCarouselProgress,
} from '#/ui/lists/carouselLayout';
import {useAfterFirstDraw} from '#/ui/screens/useAfterFirstDraw';
import {useStyles} from '#/ui/styles/useStyles';

import {useHomeLook} from '../frame/useHomeLook';
import {CarouselItem} from './CarouselItem';
import {getDetailsBottom, PLAY_BUTTON_HEIGHT} from './carouselItemStyles';
import {CarouselSkeleton} from './CarouselSkeleton';
import {HeroGround} from './HeroGround';
import {useHeroLayout} from './heroLayout';
import {HeroSoundButton} from './HeroSoundButton';
import {HeroStepper} from './HeroStepper';
import {withMoviePromotion} from './moviePromotion';
import {PaginationItem} from './PaginationItem';
import {PaginationPills} from './PaginationPills';
import {useBannerItems} from './useBannerItems';
import {useHeroRuns} from './useHeroRuns';

const PARALLAX = {
  parallaxScrollingOffset: 10,
  parallaxScrollingScale: 1,
  parallaxAdjacentItemScale: 0.9,
};

type Props = {
  /** The list's. */
  scrollY: SharedValue<number>;
  /** Kept free above the hero. */
  paddingTop: number;
  squareMode?: boolean;
};

/** The hero: featured series, one at a time, each with a clip of its own. */
export function NewCarousel({paddingTop, ...look}: Props) {
  const series = useBannerItems();
  const items = useSeriesCards(withMoviePromotion(series, useAppSelector(selectorIsOrganic)));
  return (
    <View style={{paddingTop}}>
      {items.length > 0 ? (
        // Another list starts from its first item.
        <Pager key={items[0]!.videoId} items={items} paddingTop={paddingTop} {...look} />
      ) : (
        <CarouselSkeleton squareMode={look.squareMode ?? false} />
      )}
    </View>
  );
}

type PagerProps = Props & {items: readonly SeriesCard[]};

function Pager({items, scrollY, paddingTop, squareMode = false}: PagerProps) {
  const {isRefresh} = useHomeLook();
  const count = items.length;
  const layout = useHeroLayout(squareMode);
  const {width, height, isWide} = layout;
  const besideButton = useStyles(getDetailsBottom, layout, squareMode);
  const dotsStyle = isWide
    ? [styles.wideDots, {bottom: besideButton}]
    : squareMode
      ? styles.squareDots
      : styles.dots;
  // Once it is out of sight, the list's scrolling is no news to it.
  const scrolled = useDerivedValue(() => Math.min(height, Math.max(0, scrollY.value)));
  const isRunning = useHeroRuns(scrolled);
  const carousel = useRef<CarouselRef>(null);
  const [activeIndex, setActiveIndex] = useState(0);
  const progress = useSharedValue(0);
  const position = useSharedValue(0);
  const wrapped = useDerivedValue(() => wrapCarouselProgress(position.value, count));
  useAnimatedReaction(
    () => getNearestItem(position.value, count),
    (index, previous) => {
      if (previous !== null && index !== previous) progress.value = 0;
    },
  );

  const hasControls = useAfterFirstDraw();

  const isSettled = () => isAtRest(position.get());
  function moveOn() {
    // Not from under a finger.
    if (isSettled()) carousel.current?.next();
  }
  return (
    <View>
      <HeroGround items={items} position={wrapped} top={paddingTop} height={height} />
      <Carousel
        ref={carousel}
        loop
        data={items}
        keyExtractor={({videoId}) => videoId}
        renderWindowSize={3}
        progress={position}
        animation={carouselScrollTiming(400)}
        itemAnimation={parallaxLayout({size: width, vertical: false}, PARALLAX)}
        style={{width, height}}
        onIndexChange={setActiveIndex}
        renderItem={({item, index}) => (
          <CarouselItem
            item={item}
            index={index}
            isActive={index === activeIndex}
            isRunning={isRunning}
            layout={layout}
            squareMode={squareMode}
            scrolled={scrolled}
            progress={progress}
            moveOn={count > 1 ? moveOn : undefined}
            isSettled={isSettled}
            testID={buildBookTestID('top_banner', index, count)}
          />
        )}
      >
        {hasControls && <HeroSoundButton scrolled={scrolled} layout={layout} squareMode={squareMode} />}
      </Carousel>
      {hasControls && count > 1 && (
        <View style={dotsStyle}>
          {squareMode ? (
            <PaginationPills count={count} position={wrapped} progress={progress} />
          ) : isRefresh ? (
            <HeroStepper
              count={count}
              activeIndex={activeIndex}
              position={position}
              progress={progress}
              onDotPress={index => carousel.current?.scrollTo({index, animated: true})}
            />
          ) : (
            items.map(({videoId}, index) => (
              <PaginationItem key={videoId} index={index} animValue={wrapped} />
            ))
          )}
        </View>
      )}
    </View>
  );
}

const dots = {flexDirection: 'row', alignItems: 'center', justifyContent: 'center'} as const;

const overlaid = {...dots, position: 'absolute', right: 0, left: 0, pointerEvents: 'box-none'} as const;

const styles = StyleSheet.create({
  dots: {...overlaid, bottom: 20},
  // In line with the button: further down they would lie under a low window's tab bar.
  wideDots: {...overlaid, height: PLAY_BUTTON_HEIGHT},
  squareDots: {...dots, height: 28, marginBottom: 10, pointerEvents: 'none'},
});
