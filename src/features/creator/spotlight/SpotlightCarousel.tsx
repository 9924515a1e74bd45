import {useState} from 'react';
import {StyleSheet, View} from 'react-native';
import {useSharedValue} from 'react-native-reanimated';

import {AnalyticsModule} from '#/analytics/AnalyticsModule';
import {horizontalScale, verticalScale} from '#/core/scaling/scaling';
import {dispatch, getState} from '#/core/store/appStore';
import {type SeriesCard} from '#/features/catalogue/cards/SeriesCard';
import {selectorKelvoranBlockShownSession} from '#/state/creator/kelvoranSelectors';
import {setKelvoranBlockShownSession} from '#/state/creator/kelvoranSlice';
import {selectorSessionCounter} from '#/state/profile/userSelectors';
import {useDimensions} from '#/ui/dimensions/DimensionsContext';
import {GradientView} from '#/ui/effects/GradientView';
import {buildBookTestID} from '#/ui/format/testIds';
import {useStyles} from '#/ui/styles/useStyles';

import {SlideDetails} from '../kit/SlideDetails';
import {KELVORAN_PLACE} from '../series/kelvoranPlaces';
import {useKelvoranSeriesActions} from '../series/useKelvoranSeriesActions';
import {KelvoranAmbientBackground} from '../slides/KelvoranAmbientBackground';
import {KelvoranPaginationDots} from '../slides/KelvoranPaginationDots';
import {SlideCarousel} from '../slides/SlideCarousel';
import {SpotlightHeader} from './SpotlightHeader';
import {SpotlightSlide} from './SpotlightSlide';

const SECTION = 'home_block';
const SLIDE = {width: 193, height: 290};
const SHIFTS = [0, 140.5, 281.5, 422.5];
const SCALES = [1, 144 / 193, 118 / 193, 118 / 193];
const OPACITIES = [1, 0.5, 0.25, 0];
/** Of a low window's height. */
const MOST_OF_HEIGHT = 0.45;

const SCRIM = ['#040405', 'rgba(4, 4, 5, 0.35)', 'rgba(4, 4, 5, 0.3)', 'rgba(4, 4, 5, 0.75)', '#040405'];
const SCRIM_PLACES = [0, 0.14, 0.6, 0.86, 1];

type Props = {series: readonly SeriesCard[]; todayKey: string};

/** One poster in full, the others tucked behind it on both sides, on a ground of their colours. */
export function SpotlightCarousel({series, todayKey}: Props) {
  const count = series.length;
  const {contentWidthWithoutRail: width, height: windowHeight} = useDimensions();
  const {unit, ...slide} = useStyles(getSlideSize, windowHeight);
  const styles = useStyles(createStyles);
  const progress = useSharedValue(0);
  const [activeIndex, setActiveIndex] = useState(0);
  const active = series[activeIndex]!;
  const actions = useKelvoranSeriesActions({
    series: active,
    place: KELVORAN_PLACE.homeBlock,
    section: SECTION,
    index: activeIndex,
    todayKey,
  });
  return (
    <View style={styles.block}>
      <KelvoranAmbientBackground series={series} progress={progress} style={styles.backdrop} />
      <GradientView colors={SCRIM} locations={SCRIM_PLACES} style={StyleSheet.absoluteFill} />
      <SpotlightHeader />
      <SlideCarousel
        series={series}
        activeIndex={activeIndex}
        onIndexChange={setActiveIndex}
        progress={progress}
        width={width}
        height={slide.height}
        look={{shifts: SHIFTS.map(shift => shift * unit), scales: SCALES, opacities: OPACITIES}}
        renderSlide={({series: one, index, press}) => (
          <SpotlightSlide
            {...slide}
            series={one}
            testID={buildBookTestID('kelvoran_spotlight', index, count)}
            onPress={press}
          />
        )}
        openActive={actions.openSeries}
        onVisibilityChange={isVisible => isVisible && reportOnce(count)}
      />
      <SlideDetails series={active} actions={actions} place={KELVORAN_PLACE.homeBlock} />
      <KelvoranPaginationDots count={count} progress={progress} variant="spotlight" />
    </View>
  );
}

/** Home's rows come and go: a session tells of this one once. */
function reportOnce(count: number) {
  const session = selectorSessionCounter(getState());
  if (selectorKelvoranBlockShownSession(getState()) === session) return;
  dispatch(setKelvoranBlockShownSession(session));
  AnalyticsModule.getInstance().logEvent('kelvoran_section_shown', {section: SECTION, items_count: count});
}

function getSlideSize(windowHeight: number) {
  const unit = Math.min(horizontalScale(1), (windowHeight * MOST_OF_HEIGHT) / SLIDE.height);
  return {unit, width: SLIDE.width * unit, height: SLIDE.height * unit};
}

const createStyles = () =>
  StyleSheet.create({
    block: {
      alignItems: 'center',
      gap: verticalScale(16),
      paddingTop: verticalScale(21),
      paddingBottom: verticalScale(20),
      overflow: 'hidden',
    },
    backdrop: {
      position: 'absolute',
      top: verticalScale(-50),
      right: horizontalScale(-42),
      bottom: verticalScale(-50),
      left: horizontalScale(-43),
    },
  });
