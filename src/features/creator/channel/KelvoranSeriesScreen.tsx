import {StyleSheet, View} from 'react-native';
import Animated, {useAnimatedStyle, useSharedValue} from 'react-native-reanimated';

import {verticalScale} from '#/core/scaling/scaling';
import {theme} from '#/core/theme/theme';
import {useSeriesCards} from '#/features/catalogue/cards/useSeriesCards';
import {SeriesGrid} from '#/features/catalogue/grid/SeriesGrid';
import {Container} from '#/ui/controls/Container';
import {GradientView} from '#/ui/effects/GradientView';
import {useStyles} from '#/ui/styles/useStyles';

import {KELVORAN_PLACE} from '../series/kelvoranPlaces';
import {useKelvoranChannel} from '../series/useKelvoranChannel';
import {KelvoranAmbientBackground} from '../slides/KelvoranAmbientBackground';
import {AllSeriesCard, AllSeriesSkeleton} from './AllSeriesCard';
import {ChannelHeader} from './ChannelHeader';

const COLUMNS = {compact: 3, medium: 4, expanded: 5, large: 7};

/** The creator's sub-tab of Home, below its header. */
export function KelvoranSeriesScreen({contentTop}: {contentTop: number}) {
  const channel = useKelvoranChannel();
  const slides = useSeriesCards(channel.carousel);
  const scrollY = useSharedValue(0);
  const progress = useSharedValue(0);
  const styles = useStyles(createStyles);
  const leaves = useAnimatedStyle(() => ({transform: [{translateY: -Math.max(0, scrollY.value)}]}));
  return (
    <Container paddingTop={contentTop} testID="KELVORAN">
      {slides.length > 0 && (
        <Animated.View style={[styles.backdrop, leaves]}>
          <KelvoranAmbientBackground series={slides} progress={progress} style={styles.ambient} />
          <GradientView colors={SCRIM} locations={SCRIM_PLACES} style={StyleSheet.absoluteFill} />
        </Animated.View>
      )}
      <SeriesGrid
        series={channel.isLoading ? undefined : channel.released}
        columns={COLUMNS}
        renderCard={card => <AllSeriesCard {...card} />}
        place={KELVORAN_PLACE.allSeries}
        section="Home"
        testIDPrefix={KELVORAN_PLACE.allSeries}
        scrollY={scrollY}
        placeholder={<AllSeriesSkeleton />}
        // What is still to come stands above.
        empty={channel.upcoming.length > 0 ? <View /> : undefined}
        header={
          slides.length > 0 ? (
            <ChannelHeader channel={channel} slides={slides} scrollY={scrollY} progress={progress} />
          ) : undefined
        }
      />
    </Container>
  );
}

const dark = (opacity: number) => `rgba(4, 4, 5, ${opacity})`;
const SCRIM = [0.9, 0.25, 0, 0, 0.6, 1, 1].map(dark);
const SCRIM_PLACES = [0, 0.229, 0.3275, 0.396, 0.607, 0.819, 1];

const createStyles = () =>
  StyleSheet.create({
    backdrop: {
      position: 'absolute',
      top: 0,
      right: 0,
      left: 0,
      // The covers end where the scrim has become dense.
      height: verticalScale(972),
      backgroundColor: theme.bgPrimary,
      overflow: 'hidden',
      pointerEvents: 'none',
    },
    ambient: {
      position: 'absolute',
      top: verticalScale(-20),
      right: -42,
      bottom: verticalScale(176),
      left: -43,
    },
  });
