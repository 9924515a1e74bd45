import {StyleSheet, View} from 'react-native';
import {interpolate} from 'react-native-reanimated';

import {horizontalScale, moderateScale, verticalScale} from '#/core/scaling/scaling';
import {useDimensions} from '#/ui/dimensions/DimensionsContext';
import {Carousel} from '#/ui/lists/Carousel';
import {carouselScrollTiming} from '#/ui/lists/carouselLayout';
import {PosterImage} from '#/ui/media/PosterImage';
import {useLoopsRun} from '#/ui/motion/useLoopsRun';
import {useStyles} from '#/ui/styles/useStyles';

import {isLowWindow} from '../isLowWindow';

/** So many stand in the row, with one on each side that comes or goes unseen. */
const MIN_POSTERS = 7;
const RESTS_FOR_MS = 1_200;
const PLACES = [-3, -2, -1, 0, 1, 2, 3];
const OPACITIES = [0, 0.45, 0.75, 1, 0.75, 0.45, 0];
/** Of the middle poster's size: those beside it, and the next ones. */
const NEAR = 225 / 285;
const FAR = 180 / 285;

/** Posters of what comes next. They pass by themselves. */
export function ForkCarousel({posterUris}: {posterUris: readonly string[]}) {
  const {width, height: windowHeight} = useDimensions();
  const {poster, offsets, scales} = useStyles(getGeometry, windowHeight);
  const isMoving = useLoopsRun();
  const rounds = posterUris.length > 1 ? Math.ceil(MIN_POSTERS / posterUris.length) : 1;
  const slots = Array.from({length: rounds}, () => posterUris).flat();
  return (
    <View style={{width, height: poster.height}}>
      {slots.length > 0 && (
        <Carousel
          // Another list starts anew.
          key={slots.length}
          data={slots}
          keyExtractor={(_, index) => String(index)}
          loop
          turnsEvery={isMoving ? RESTS_FOR_MS : undefined}
          animation={carouselScrollTiming(600)}
          itemAnimation={place => {
            'worklet';
            return {
              opacity: interpolate(place, PLACES, OPACITIES, 'clamp'),
              transform: [
                {translateX: interpolate(place, PLACES, offsets, 'clamp')},
                {scale: interpolate(place, PLACES, scales, 'clamp')},
              ],
            };
          }}
          style={{width, height: poster.height}}
          renderItem={({item}) => (
            <View style={styles.slot}>
              <PosterImage uri={item} style={poster} />
            </View>
          )}
        />
      )}
    </View>
  );
}

/** The middle poster is the largest; all stand one gap apart. */
function getGeometry(windowHeight: number) {
  const height = Math.min(verticalScale(285), windowHeight * (isLowWindow(windowHeight) ? 0.32 : 0.4));
  const gap = horizontalScale(12);
  const width = (height * 2) / 3;
  const first = (width * (1 + NEAR)) / 2 + gap;
  const second = first + (width * (NEAR + FAR)) / 2 + gap;
  const third = second + width * FAR + gap;
  return {
    poster: {
      width,
      height,
      borderWidth: 1,
      borderColor: 'rgba(255, 255, 255, 0.18)',
      borderRadius: moderateScale(14),
      backgroundColor: 'rgba(255, 255, 255, 0.08)',
    },
    offsets: [-third, -second, -first, 0, first, second, third],
    scales: [FAR, FAR, NEAR, 1, NEAR, FAR, FAR],
  };
}

const styles = StyleSheet.create({slot: {flex: 1, alignItems: 'center'}});
