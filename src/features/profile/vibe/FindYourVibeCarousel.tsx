import {useRef, useState} from 'react';
import {useTranslation} from 'react-i18next';
import {StyleSheet, View} from 'react-native';

import {EText} from '#/core/constants/enumerations/EText';
import {chunksOf} from '#/core/lists/chunksOf';
import {theme} from '#/core/theme/theme';
import {type SeriesCard} from '#/features/catalogue/cards/SeriesCard';
import {useSeriesCards} from '#/features/catalogue/cards/useSeriesCards';
import {useDimensions} from '#/ui/dimensions/DimensionsContext';
import {SkeletonLoader} from '#/ui/effects/SkeletonLoader';
import {Carousel, type CarouselRef} from '#/ui/lists/Carousel';
import {carouselSwipeTiming} from '#/ui/lists/carouselLayout';
import {useStyles} from '#/ui/styles/useStyles';
import {CustomText} from '#/ui/text/CustomText';

import {PageDots} from './PageDots';
import {useFindYourVibeTab} from './useFindYourVibeTab';
import {VibeCard} from './VibeCard';
import {getVibeLayout} from './vibeLayout';
import {type VibeTab} from './vibeTabs';

type Props = {tab: VibeTab; isActive: boolean};

/** The series of one mood. It stays as the viewer left it while another mood is shown. */
export function FindYourVibeCarousel({tab, isActive}: Props) {
  const {t} = useTranslation();
  const {series, isEmpty} = useFindYourVibeTab(tab, isActive);
  const cards = useSeriesCards(series);
  const layout = useVibeLayout();
  if (!isActive && cards.length === 0) return null;
  return (
    <View style={[{height: layout.height}, !isActive && styles.hidden]} aria-hidden={!isActive}>
      {cards.length > 0 ? (
        <Pages key={`${layout.width}/${layout.count}`} cards={cards} tab={tab} isActive={isActive} />
      ) : (
        <View style={[styles.centre, {gap: layout.gap}]}>
          {Array.from({length: layout.count}, (_, index) => (
            <SkeletonLoader
              key={index}
              style={{width: layout.width, height: layout.height, borderRadius: 4}}
            />
          ))}
          {isEmpty && (
            <View style={styles.notice}>
              <CustomText text={t('vibeEmpty')} type={EText.HeadlineMedium} color={theme.textSecondary} />
            </View>
          )}
        </View>
      )}
    </View>
  );
}

function useVibeLayout() {
  const {height, effectiveWidth, contentWidthWithoutRail, contentScreenSize} = useDimensions();
  return useStyles(getVibeLayout, height, effectiveWidth, contentWidthWithoutRail, contentScreenSize);
}

function Pages({cards, tab, isActive}: Props & {cards: SeriesCard[]}) {
  const {contentWidthWithoutRail} = useDimensions();
  const {gap, height, count, width} = useVibeLayout();
  const carousel = useRef<CarouselRef>(null);
  const [current, setCurrent] = useState(0);
  const pages = chunksOf(cards, count);

  function jumpTo(page: number) {
    carousel.current?.scrollTo({index: page, animated: false});
    setCurrent(page);
  }
  return (
    <>
      <Carousel
        ref={carousel}
        data={pages}
        keyExtractor={([first]) => first?.videoId ?? ''}
        renderWindowSize={3}
        animation={carouselSwipeTiming(500)}
        itemAnimation={slide(contentWidthWithoutRail)}
        style={{width: contentWidthWithoutRail, height}}
        onIndexChange={setCurrent}
        renderItem={({item: page, index}) => (
          <View style={[styles.centre, {gap}]}>
            {page.map((series, place) => (
              <VibeCard
                key={series.videoId}
                series={series}
                analyticsLabel={tab.analyticsLabel}
                index={index * count + place}
                width={width}
                height={height}
                isInView={isActive && index === current}
              />
            ))}
          </View>
        )}
      />
      <PageDots count={pages.length} current={current} isActive={isActive} onPress={jumpTo} />
    </>
  );
}

const slide = (width: number) => (position: number) => {
  'worklet';
  return {transform: [{translateX: position * width}]};
};

const styles = StyleSheet.create({
  hidden: {position: 'absolute', top: 0, right: 0, left: 0, opacity: 0, pointerEvents: 'none', zIndex: -1},
  centre: {flexDirection: 'row', justifyContent: 'center'},
  notice: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 32,
  },
});
