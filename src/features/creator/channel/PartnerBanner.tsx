import {useState} from 'react';
import {StyleSheet, View} from 'react-native';
import {type SharedValue} from 'react-native-reanimated';

import {KelvoranLogo} from '#/assets/icons/KelvoranLogo';
import {horizontalScale, verticalScale} from '#/core/scaling/scaling';
import {type SeriesCard} from '#/features/catalogue/cards/SeriesCard';
import {useDimensions} from '#/ui/dimensions/DimensionsContext';
import {GradientView} from '#/ui/effects/GradientView';
import {buildBookTestID} from '#/ui/format/testIds';
import {useLayoutScale} from '#/ui/styles/useLayoutScale';
import {useStyles} from '#/ui/styles/useStyles';

import {KELVORAN_PLACE} from '../series/kelvoranPlaces';
import {useKelvoranSeriesActions} from '../series/useKelvoranSeriesActions';
import {KelvoranPaginationDots} from '../slides/KelvoranPaginationDots';
import {SlideCarousel} from '../slides/SlideCarousel';
import {BannerCard} from './BannerCard';

const CARD = {width: 331, height: 418};
const SIDE = 22;
const SCALES = [1, 0.92, 0.92, 0.92];
const OPACITIES = [1, 0.5, 0.25, 0];
/** In a window lower than this the card lies on its side. */
const LOW_WINDOW = 480;
const LOW_CARD = {share: 0.45, ratio: 3};

type Props = {series: readonly SeriesCard[]; todayKey: string; progress: SharedValue<number>};

/** The channel's opening: the studio's name over its series, large and one at a time. */
export function PartnerBanner({series, todayKey, progress}: Props) {
  const count = series.length;
  const {contentWidthWithoutRail: width, height: windowHeight} = useDimensions();
  const {side, ...card} = useStyles(getCardSize, width, windowHeight);
  const styles = useStyles(createStyles);
  const {horizontal} = useLayoutScale();
  const [activeIndex, setActiveIndex] = useState(0);
  const actions = useKelvoranSeriesActions({
    series: series[activeIndex]!,
    place: KELVORAN_PLACE.banner,
    section: 'banner',
    index: activeIndex,
    todayKey,
  });
  const step = card.width + side;
  return (
    <View style={styles.block}>
      <View accessibilityRole="header" aria-label="Kelvoran Studios" style={styles.lockup}>
        <GradientView colors={LINE} start={LEFT} end={RIGHT} style={styles.line} />
        <KelvoranLogo width={101 * horizontal} height={28 * horizontal} />
        <GradientView colors={LINE} start={RIGHT} end={LEFT} style={styles.line} />
      </View>
      <SlideCarousel
        series={series}
        activeIndex={activeIndex}
        onIndexChange={setActiveIndex}
        progress={progress}
        width={width}
        height={card.height}
        look={{shifts: [0, step, 2 * step, 3 * step], scales: SCALES, opacities: OPACITIES}}
        renderSlide={({series: one, index, press}) => (
          <BannerCard
            {...card}
            series={one}
            index={index}
            isActive={index === activeIndex}
            todayKey={todayKey}
            testID={buildBookTestID('kelvoran_banner', index, count)}
            onPress={press}
          />
        )}
        openActive={actions.openSeries}
      />
      <KelvoranPaginationDots count={count} progress={progress} variant="banner" />
    </View>
  );
}

const LINE = ['rgba(255, 255, 255, 0)', 'rgba(255, 255, 255, 0.7)'];
const LEFT = {x: 0, y: 0};
const RIGHT = {x: 1, y: 0};

function getCardSize(pageWidth: number, windowHeight: number) {
  const side = horizontalScale(SIDE);
  const widest = pageWidth - 2 * side;
  if (windowHeight < LOW_WINDOW) {
    const height = windowHeight * LOW_CARD.share;
    return {side, width: Math.min(height * LOW_CARD.ratio, widest), height, isLow: true};
  }
  const width = Math.min(horizontalScale(CARD.width), widest);
  return {side, width, height: (width * CARD.height) / CARD.width, isLow: false};
}

const createStyles = () =>
  StyleSheet.create({
    block: {alignItems: 'center', gap: verticalScale(16), paddingTop: verticalScale(8)},
    lockup: {
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'center',
      gap: horizontalScale(11),
      height: verticalScale(40),
    },
    line: {width: horizontalScale(47), height: 1},
  });
