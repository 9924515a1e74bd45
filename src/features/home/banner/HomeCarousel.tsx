import {Image} from 'expo-image';
import {useState} from 'react';
import {StyleSheet, View, type ViewStyle} from 'react-native';
import {useDerivedValue, useSharedValue} from 'react-native-reanimated';

import {type SectionData} from '#/core/records/SectionData';
import {theme} from '#/core/theme/theme';
import {type SeriesCard} from '#/features/catalogue/cards/SeriesCard';
import {useSeriesCards} from '#/features/catalogue/cards/useSeriesCards';
import {openSeries} from '#/navigation/openSeries';
import {useFocusAfterTabTransition} from '#/navigation/tabs/useFocusAfterTabTransition';
import {useDimensions} from '#/ui/dimensions/DimensionsContext';
import {GradientView} from '#/ui/effects/GradientView';
import {buildBookTestID} from '#/ui/format/testIds';
import {carouselScrollTiming, parallaxLayout, wrapCarouselProgress} from '#/ui/lists/carouselLayout';
import {FocusableCarousel} from '#/ui/lists/FocusableCarousel';
import {VisibilitySensor} from '#/ui/lists/VisibilitySensor';
import {getBlurHashPicture} from '#/ui/media/getBlurHashPicture';
import {durations} from '#/ui/motion/motion';
import {useLoopsRun} from '#/ui/motion/useLoopsRun';
import {useStyles} from '#/ui/styles/useStyles';

import {useSectionItems} from '../document/useSectionItems';
import {PaginationItem} from '../hero/PaginationItem';
import {type BannerLayout, createBannerLayout} from './bannerLayout';
import {HomeCarouselItem} from './HomeCarouselItem';
import {HomeCarouselSkeleton} from './HomeCarouselSkeleton';

const TURN_MS = 4_000;
const UNKNOWN_COVER = 'LGF5]+Yk^6#M@-5c,1J5@[or[Q6.';
/** Out of the page's dark, and back into it. */
const SHADE = {
  colors: [theme.bgPrimary, 'rgba(47, 0, 84, 0)', theme.bgPrimary],
  locations: [0, 0.25, 1],
};
const NONE: readonly SeriesCard[] = [];

type Props = {
  data: Pick<SectionData, 'sectionDataId'>;
  /** What the page above leaves free. */
  paddingTop: number;
  testIDPrefix?: string;
};

/** A section's series as large posters, one after the other, over the colours of the one in the middle. */
export function HomeCarousel({data, paddingTop, testIDPrefix = 'top_banner'}: Props) {
  const {series} = useSectionItems(data.sectionDataId);
  const items = useSeriesCards(series) ?? NONE;
  const layout = useStyles(createBannerLayout, useDimensions(), paddingTop);
  const [currentIndex, setCurrentIndex] = useState(0);
  const cover = items[currentIndex]?.coverBlurHash || UNKNOWN_COVER;
  return (
    <View style={{paddingTop: layout.top}}>
      <Image
        source={getBlurHashPicture(cover)}
        alt=""
        contentFit="cover"
        transition={durations.slow}
        style={StyleSheet.absoluteFill}
      />
      <GradientView {...SHADE} style={StyleSheet.absoluteFill} />
      <View style={styles.middle}>
        {items.length > 0 ? (
          <Slides
            items={items}
            layout={layout}
            currentIndex={currentIndex}
            testIDPrefix={testIDPrefix}
            onIndexChange={setCurrentIndex}
          />
        ) : (
          <HomeCarouselSkeleton layout={layout} />
        )}
      </View>
    </View>
  );
}

type SlidesProps = {
  items: readonly SeriesCard[];
  layout: BannerLayout;
  currentIndex: number;
  testIDPrefix: string;
  onIndexChange: (index: number) => void;
};

function Slides({items, layout, currentIndex, testIDPrefix, onIndexChange}: SlidesProps) {
  const {width, poster, slide, parallax, dots} = layout;
  const count = items.length;
  const progress = useSharedValue(0);
  const place = useDerivedValue(() => wrapCarouselProgress(progress.value, count));
  const [isInView, setIsInView] = useState(false);
  const isFocused = useFocusAfterTabTransition();
  const isTurning = useLoopsRun() && isFocused && isInView;

  function open(index: number) {
    const series = items[index];
    if (series) openSeries({series, place: 'Banner', section: 'Home', index});
  }
  return (
    <VisibilitySensor onChange={setIsInView}>
      <FocusableCarousel
        loop
        data={items}
        activeIndex={currentIndex}
        accessibilityLabel={items[currentIndex]?.name}
        keyExtractor={({videoId}) => videoId}
        renderWindowSize={7}
        itemSize={slide}
        progress={progress}
        animation={carouselScrollTiming(400)}
        itemAnimation={centred(parallaxLayout({size: slide, vertical: false}, parallax), (width - slide) / 2)}
        style={{width, height: poster.height}}
        turnsEvery={isTurning ? TURN_MS : undefined}
        onIndexChange={onIndexChange}
        onChoose={open}
        renderItem={({item, index, relativeProgress}) => (
          <HomeCarouselItem
            item={item}
            poster={poster}
            animationValue={relativeProgress}
            testID={buildBookTestID(testIDPrefix, index, count)}
            onPress={() => open(index)}
          />
        )}
      />
      <View style={[styles.dots, {height: dots}]}>
        {items.map(({videoId}, index) => (
          <PaginationItem key={videoId} index={index} animValue={place} />
        ))}
      </View>
    </VisibilitySensor>
  );
}

/** Slides are narrower than the carousel, which has them begin at its edge. */
const centred = (layout: ReturnType<typeof parallaxLayout>, inset: number) => (progress: number) => {
  'worklet';
  const {transform, zIndex} = layout(progress);
  return {transform: [{translateX: inset}, ...transform], zIndex} as ViewStyle;
};

const styles = StyleSheet.create({
  middle: {alignItems: 'center'},
  dots: {flexDirection: 'row', alignItems: 'center', justifyContent: 'center'},
});
