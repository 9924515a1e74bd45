import {StyleSheet, View} from 'react-native';
import {useIsFocused} from '@react-navigation/native';
import Animated, {useAnimatedStyle, useSharedValue} from 'react-native-reanimated';

import {verticalScale} from '#/core/scaling/scaling';
import {theme} from '#/core/theme/theme';
import {useSeriesCards} from '#/features/catalogue/cards/useSeriesCards';
import {SeriesGrid} from '#/features/catalogue/grid/SeriesGrid';
import {useCoverColumns} from '#/features/catalogue/grid/useCoverColumns';
import {useHasBeen} from '#/navigation/modals/useHasBeen';
import {Container} from '#/ui/controls/Container';
import {useDimensions} from '#/ui/dimensions/DimensionsContext';
import {GradientView} from '#/ui/effects/GradientView';
import {useStyles} from '#/ui/styles/useStyles';

import {KELVORAN_PLACE} from '../series/kelvoranPlaces';
import {type KelvoranChannelLists, useKelvoranChannel} from '../series/useKelvoranChannel';
import {KelvoranAmbientBackground} from '../slides/KelvoranAmbientBackground';
import {AllSeriesCard, AllSeriesSkeleton} from './AllSeriesCard';
import {ChannelHeader} from './ChannelHeader';
import {useChannelVisits} from './useChannelVisits';

const COLUMNS = {compact: 3, medium: 4, expanded: 5, large: 7};

/** The creator's sub-tab of Home, below its header. */
export function KelvoranSeriesScreen({contentTop}: {contentTop: number}) {
  useChannelVisits();
  const channel = useKelvoranChannel();
  // Beside the sub-tab in view it is there early, to have its series when the viewer comes. That is enough.
  const isSeen = useHasBeen(useIsFocused());
  return (
    <Container paddingTop={contentTop} testID="KELVORAN">
      {isSeen && <Channel channel={channel} contentTop={contentTop} />}
    </Container>
  );
}

function Channel({channel, contentTop}: {channel: KelvoranChannelLists; contentTop: number}) {
  const {isLoading, carousel, released, upcoming} = channel;
  const slides = useSeriesCards(carousel);
  const scrollY = useSharedValue(0);
  const progress = useSharedValue(0);
  const styles = useStyles(createStyles, useDimensions().height);
  const leaves = useAnimatedStyle(() => ({transform: [{translateY: -Math.max(0, scrollY.value)}]}));
  const hasSlides = slides.length > 0;
  return (
    <>
      {hasSlides && (
        <Animated.View style={[styles.backdrop, leaves]}>
          <KelvoranAmbientBackground series={slides} progress={progress} style={styles.ambient} />
          <GradientView colors={SCRIM} locations={SCRIM_PLACES} style={StyleSheet.absoluteFill} />
        </Animated.View>
      )}
      <SeriesGrid
        series={isLoading ? undefined : released}
        columns={useCoverColumns(COLUMNS)}
        renderCard={card => <AllSeriesCard {...card} />}
        place={KELVORAN_PLACE.allSeries}
        section="Home"
        testIDPrefix={KELVORAN_PLACE.allSeries}
        scrollY={scrollY}
        placeholder={<AllSeriesSkeleton />}
        // What is still to come stands above.
        empty={upcoming.length > 0 ? <View /> : undefined}
        header={
          hasSlides ? (
            <ChannelHeader
              channel={channel}
              slides={slides}
              contentTop={contentTop}
              scrollY={scrollY}
              progress={progress}
            />
          ) : undefined
        }
      />
    </>
  );
}

const dark = (opacity: number) => `rgba(4, 4, 5, ${opacity})`;
const SCRIM = [0.9, 0.25, 0, 0, 0.6, 1, 1].map(dark);
const SCRIM_PLACES = [0, 0.229, 0.3275, 0.396, 0.607, 0.819, 1];

const createStyles = (windowHeight: number) =>
  StyleSheet.create({
    backdrop: {
      position: 'absolute',
      top: 0,
      right: 0,
      left: 0,
      // The scrim grows dense where the banner ends, which is lower in a low window.
      height: Math.min(verticalScale(972), windowHeight * 1.4),
      backgroundColor: theme.bgPrimary,
      overflow: 'hidden',
      pointerEvents: 'none',
    },
    ambient: {
      position: 'absolute',
      top: verticalScale(-20),
      right: -42,
      bottom: '18%',
      left: -43,
    },
  });
